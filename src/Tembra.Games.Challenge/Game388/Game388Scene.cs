/*
 * Sets up a shadow puzzle: a screen shows a shape, and the child picks the thing that casts it.
 * Each round draws the shape twice, large on the screen and small in the beam, and steps through
 * the options one at a time after the prompt. A right pick is tossed to the small shape's spot and
 * takes its place.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game388;

/// <summary>
/// In the space station, a lamp throws a shadow on a screen. What the child picks floats into the light.
/// </summary>
public sealed class Game388Scene() : ChallengeScene(388, Setting.SpaceStation, new Shadows(level: 3))
{
    private const float ShadowSize = 2.5f;
    private const float FloatingSize = 1.2f;
    private static readonly Vector2 Middle = new(1.4f, 2);
    private static readonly Vector2 InTheLight = new(-1.75f, 1.45f);

    /// <summary>Its pivot is the middle of the screen.</summary>
    private static readonly Sprite ScreenAndLamp = Drawn.Sprite(
        "shadow screen and lamp",
        s =>
        {
            // Measured from the pivot, which Middle places on the stage, so the stand and the lamp
            // follow when Middle is moved.
            var ground = Setting.SpaceStation.DownToGround(Middle.Y);
            s.ShadowSheet(0, 0, 356, 296, ground, Paints.Steel);
            // The beam widens from 72 at the lamp to 268 at the screen. The oval is cut out so
            // that the beam does not tint the middle of the sheet.
            s.Flat(
                Polygon(-406, ground - 182, 0, -134, 0, 134, -380, ground - 110) - Oval(0, 0, 164, 134),
                new Ink(Palette.Yellow).Alpha(0.35f)
            );
            s.Spotlight(-436, ground, size: -1);
        }
    );

    public override Sprite Icon => Pictures.Flashlight;

    protected override Line Story =>
        new("Something is floating past my lamp!", "¡Algo pasa flotando frente a mi lámpara!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game388_ChallenegeController { DrPlimbo = stage.Cast.Host.Owner });
        stage.OwnSubjects();
        stage.EndsWith(Kept.Question);
        stage.Prop(ScreenAndLamp, Middle, order: -8);
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Bubble,
                Size = new(2.2f),
                Layout = Layout.Row(y: -2.8f),
                Motion = Motions.Bob,
            }
        );

        stage.Exhibits(stage.Each(round => round.Answer), new Vector2(0, -2.8f), step: 2.05f);
        foreach (var round in stage.Rounds)
        {
            var shadow = stage.Prop(round.Lesson.Shown[0], Middle, ShadowSize, round.Group);
            round.Prepare(() => shadow.Play(Motions.PopIn));
            round.Question.Before.Sound(Sounds.Click);
            // Picks out each option in turn by dimming the others. With four options the waits add
            // up to 4 × 0.8 = 3.2. Each signal captures its own other, since foreach makes a new
            // variable for every pass.
            foreach (var lit in round.Options)
            {
                foreach (var other in round.Options.Except([lit]))
                    round.Prompt.After.Signal(() => game.FadeOutObjectSprite(other.Object), "dim an option");
                round.Prompt.After.Wait(0.7).Signal(game.FadeInObjectSprite).Wait(0.1);
            }
            var floating = stage
                .Prop(round.Lesson.Shown[0], InTheLight, FloatingSize, round.Group)
                .Animated(Motions.Bob);
            var owner = stage.Toss(round.Correct.Before, round.Right, InTheLight, FloatingSize, round.Group);
            round.Correct.Before.Wait(Tossing.Time);
            // Both are at InTheLight in the same size, so one goes off as the other comes on;
            // otherwise they would overlap.
            round.FillsGap(() => (owner.Active, floating.Active) = (true, false));
        }
    }
}
