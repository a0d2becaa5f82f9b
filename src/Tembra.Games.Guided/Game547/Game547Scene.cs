using Tembra.Games.Guided.Sets.HandLed;
using Tembra.Games.Sets.Races;

namespace Tembra.Games.Guided.Game547;

/// <summary>
/// With every letter that the child puts in order, the race car gains on a taxi, and at last passes it.
/// </summary>
public sealed class Game547Scene() : GuidedScene(547, Setting.Avenue, new AlphabetOrder(level: 2))
{
    public override Sprite Icon => Pictures.RaceCar;

    protected override Line Story => new("The alphabet race is starting!", "¡Empieza la carrera del abecedario!");

    protected override void Build(Stage stage)
    {
        var boards = stage.Subjects(new() { Area = new(new(-4.4f, 1.5f), new(4.4f, 3.8f)) });
        var frames = new Frames(
            stage,
            Holders.Flag,
            new() { Size = new(2.8f, 2.6f), Layout = Layout.Ground(-3.9f, width: 9) }
        );
        var game = stage.Controller(new Override_GP_Game_547_ChallengeController());
        stage.LeadsByHand(game, frames, last: Hue.Pink);
        stage.RocksHint(game.InfiniteWiggle);

        foreach (var round in stage.Rounds)
            stage.FillsGap(round, boards[round.Index][^1], round.Right.Choice.Picture);
        stage.Races();
        stage.Reunites(round => round.Answer, level: -3.9f, step: 2, size: 2.1f);
    }
}
