/*
 * Stages a listening game with pails in which a sandcastle grows with the answers. The backdrop's
 * own sandcastle is left out, because Build stands one as a prop that can grow and take the
 * answers. The frames are made before the controller, which needs their green frame and their
 * sprites by round.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game574;

/// <summary>On the beach, the child listens for first sounds among three pails, and the sandcastle grows.</summary>
public sealed class Game574Scene() : GuidedScene(574, Setting.Beach.Without("sandcastle"), new FirstSounds(level: 3))
{
    public override Sprite Icon => Pictures.Bucket;

    protected override Line Story =>
        new(
            "Find the right pails, and our sandcastle will grow!",
            "¡Encuentra las cubetas y nuestro castillo crecerá!"
        );

    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            FrameProps.Pail,
            new() { Size = new(2.8f, 2.75f), Layout = Layout.Ground(-3.9f) }
        );
        var game = stage.Controller(
            new Override_GP_Game_574_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.LeadsByHand(game);
        stage.RocksHint(game.InfiniteWiggle);
        var castle = stage.Standing(Pictures.Sandcastle, new Vector2(-1.7f, -1.1f), size: 3.6f, order: -15);
        // The castle starts at half its size, so it is there from the first round on.
        stage.Grows(castle, Sounds.Rustle, from: 0.5f);
        stage.TakesAnswers(castle);
        stage.Reunites(round => round.Answer, level: -3.8f, step: 2, size: 1.9f);
    }
}
