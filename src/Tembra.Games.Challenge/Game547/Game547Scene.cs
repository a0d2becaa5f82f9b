/*
 * Runs an alphabet race in which flags carry the choices. The options are laid out before the
 * controller is made, since the first poof takes its place from an option's home. The second poof
 * has no place yet, and is moved as each round is prepared. The last piece of a round's board is
 * the gap that the right picture fills.
 */
using Tembra.Games.Sets.Races;

namespace Tembra.Games.Challenge.Game547;

/// <summary>
/// With every letter that the child puts in order, the race car gains on a taxi, and at last passes it.
/// </summary>
public sealed class Game547Scene() : ChallengeScene(547, Setting.Avenue, new AlphabetOrder(level: 2))
{
    public override Sprite Icon => Pictures.RaceCar;
    protected override Line Story => new("The alphabet race is starting!", "¡Empieza la carrera del abecedario!");

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Flag,
                Size = new(2.8f, 3),
                Layout = Layout.Ground(-3.9f),
            }
        );
        var game = stage.Controller(
            new Game_547_ChallangeController
            {
                poof1 = new(stage.Rounds[0].Options[0].Home, size: 1.5f),
                poof2 = new(size: 1.5f),
                poofAudio = Sounds.Poof,
            }
        );
        // The right option can have a different home in each round, so the poof has to be moved
        // before the round is played.
        foreach (var round in stage.Rounds)
            round.Prepare(() => game.poof2.Position = round.Right.Home);
        stage.PointOutOptions(game.WiggleOption);
        var boards = stage.Subjects(new() { Area = new(new(-4.6f, 1.7f), new(4.6f, 3.8f)) });
        foreach (var round in stage.Rounds)
            stage.FillsGap(round, boards[round.Index][^1], round.Right.Choice.Picture);
        stage.Races();
        stage.Reunites(round => round.Answer, level: -3.9f, step: 2, size: 2.1f);
    }
}
