/*
 * Stages sorting into pails, led by hand. The frames are made before the controller, and
 * LeadsByHand joins the two. One castle object serves throughout: it grows during play and is
 * moved when the ending begins.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game583;

/// <summary>On the beach, the child picks the pail that belongs with a group, and a sandcastle grows.</summary>
public sealed class Game583Scene() : GuidedScene(583, Setting.Beach.Without("sandcastle"), new Sorting(level: 2))
{
    public override Sprite Icon => Pictures.Sandcastle;

    protected override Line Story =>
        new(
            "Find the right pails, and our sandcastle will grow!",
            "¡Encuentra las cubetas y nuestro castillo crecerá!"
        );

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            FrameProps.Pail,
            new() { Size = new(2.4f), Layout = Layout.Row(-3.8f, width: 7.8f, x: 1.3f) with { Anchor = 0 } }
        );
        var game = stage.Controller(new Override_GP_Game_583_ChallengeController());
        stage.LeadsByHand(game, frames);
        stage.RocksHint(game.InfiniteWiggle);
        stage.Subjects(new() { Area = new(new(-2.6f, 1.3f), new(5.2f, 3.7f)) });
        // The setting is asked for without its own sandcastle, so that this one does not stand
        // beside a second.
        var castle = stage.Standing(Pictures.Sandcastle, new Vector2(-3.9f, -2.4f), size: 2.8f);
        stage.Grows(castle, Sounds.Thud);
        // Goes from x = -3.9 at the side to the middle.
        stage.Ending.Before.Move(castle, new Vector2(0, -1.5f), seconds: 0.7);
        stage.Reunites(round => round.Answer, level: -3.9f, step: 2, size: 1.9f);
    }
}
