/*
 * Stages a shadow show in which the subject is a shadow and the answer is the thing that throws
 * it. Light, shadow and thing are all placed from Spot, so they move together if it changes. Each
 * round has its own hidden thing in the beam, which appears when the gap is filled.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Kit.Pieces;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game587;

/// <summary>In the playroom, a monster throws shadows on the wall, and the child tells what makes each.</summary>
public sealed class Game587Scene() : GuidedScene(587, Setting.Playroom, new Shadows(level: 2))
{
    private static readonly Vector2 Spot = new(1, 2);

    /// <summary>Halfway from the flashlight to its shadow.</summary>
    private static readonly Vector2 InTheBeam = Spot + new Vector2(-2.1f, -1.05f);

    /// <summary>
    /// Drawn from back to front: the beam, then the bright disc over its far end, then the
    /// flashlight over its near end.
    /// </summary>
    private static readonly Sprite Light = Drawn.Sprite(
        "torchlight on the wall",
        s =>
        {
            s.Flat(Polygon(-276, 132, -110, -112, 34, 154), Ink.White.Alpha(0.45f));
            s.Flat(Disc(0, 0, 158), 0xFFFBD9);
            s.Flashlight(-304, 148, 0.55f, Paints.Cobalt, degrees: -30);
        }
    );

    public override Sprite Icon => Pictures.Flashlight;

    protected override Line Story =>
        new("A friendly monster is making shadows on the wall!", "¡Un monstruo simpático hace sombras en la pared!");

    protected override void Build(Stage stage)
    {
        // The ending is told to keep the question.
        stage.EndsWith(Kept.Question);
        stage.Subjects(
            new()
            {
                IsBare = true,
                Area = Bounds.Around(Spot, new Vector2(2.6f)),
                Motion = Motions.Sway,
            }
        );
        var game = stage.Controller(new Override_GP_Game_587_ChallengeController());
        stage.FramedOptions(
            game,
            Holders.Block,
            new() { Size = new(2.2f), Layout = Layout.Row(-3.7f, width: 7.6f) with { Anchor = 0 } }
        );
        stage.RevealsAndHints(game);

        stage.Reunites(stage.Found(), level: -3.7f, step: 1.9f);

        // Order -14 puts the light behind the monster, which has -13.
        stage.Prop(Light, Spot, order: -14);
        var monster = stage
            .Prop(Monsters.Of(Hue.Green), new Vector2(-4.05f, -1.35f), size: 2.6f, order: -13)
            .Animated(Motions.Breathe);
        stage.Every(round => round.Correct.Before).Play(monster, Motions.Hop).Sound(Sounds.Giggle);
        foreach (var round in stage.Rounds)
        {
            // InTheBeam comes to (-1.1, 0.95). The thing belongs to the round's group and starts
            // hidden, since showing it earlier would give the answer away.
            var thing = stage
                .Prop(round.Right.Choice.Picture, InTheBeam, size: 0.9f, round.Group)
                .Animated(Motions.Bob)
                .Hidden();
            round.FillsGap(() => thing.Active = true, at: thing);
        }
    }
}
