/*
 * Builds a meadow of turning shapes on sticks and a row of pinwheels, one per round, that serve as
 * rewards. Dress prepares each option with a pin, a red mask, a round collider and a
 * RandomRotation, and Game_013_OverrideScript then stops the found shapes and shows the masks on
 * wrong ones. The pinwheels are made before the loops that signal them, because the local function
 * Turn switches them all together. They stand still from each question on and turn again when the
 * round is solved.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game013;

/// <summary>
/// Shapes twirl on sticks in the meadow like pinwheels, and the child stops every one of the named kind.
/// </summary>
public sealed class Game013Scene() : ChallengeScene(13, Setting.Meadow, new AllOfAShape(level: 1))
{
    private const float Size = 2.1f;
    private const double GrowTime = 0.8;

    /// <summary>In two rows, so that the ones behind show between those in front.</summary>
    private static readonly Vector2[] Places =
    [
        .. Enumerable.Range(0, 6).Select(place => new Vector2(1.85f * (place - 2.5f), place % 2 == 0 ? 2.5f : 0.1f)),
    ];

    /// <summary>
    /// Linear, so that the turn has no slow spot where the loop starts over. The seconds hold for
    /// speed 1, and RandomRotation varies the speed between 0.5 and 2.
    /// </summary>
    private static AnimationClip Turning(float seconds) =>
        new AnimationClip("turning", seconds, ClipEnd.Loop).Eased(Ease.Linear).Rotate("", (0, 0), (seconds, -360));

    private static Sprite RedMask =>
        Drawn.Sprite(
            "red mask",
            s =>
            {
                s.Flat(Disc(0, 0, 82), Paints.Cherry.Alpha(0.3f));
                s.Edge(Disc(0, 0, 82), Paints.Cherry, 8);
            }
        );

    /// <summary>Fixes a shape to its stick, and shows by its pale bar that the shape turns.</summary>
    private static Sprite Pin =>
        Drawn.Sprite(
            "pin",
            s =>
            {
                s.Line("M-21 0H21", Ink.White.Alpha(0.8f), 9);
                s.Bold(Disc(0, 0, 9), Paints.Timber, 2);
            }
        );

    protected override Line Story =>
        new("The wind has set all the shapes spinning!", "¡El viento puso a girar todas las figuras!");

    protected override void Build(Stage stage)
    {
        // One start time per round, in round order; the controller jumps to entry ChallengeId - 1
        // after the last find.
        var game = stage.Controller(
            new Game_013_OverrideScript { correctAnswer = stage.Each(round => round.Correct.Start) }
        );
        stage.Options(
            new()
            {
                Count = 6,
                IsBare = true,
                Size = new(Size),
                Layout = Layout.At(Places),
                Mark = Marks.Star,
                FreshEachRound = true,
            }
        );
        // The upper row gets longer sticks and a lower order, so it stands behind the front row.
        // Its sticks end at 2.5 - 4 = -1.5 and those in front at 0.1 - 2.3 = -2.2, which makes the
        // upper row look farther away.
        foreach (var place in Places)
            stage.Prop(Stick(place.Y > 1 ? 4 : 2.3f), place, order: place.Y > 1 ? -4 : -3);
        stage.HowToPlay = new Line("Tap each one to stop it.", "Toca cada figura para detenerla.");
        stage.KeepsWhatFollows();
        // Each entry is the RandomRotation on the blades, so Owner is the blades and Owner.Parent
        // the stick that carries them.
        var pinwheels = stage.Each(round => Pinwheel(stage, round));
        stage.Earns(round => pinwheels[round.Index].Owner.Parent!, Sounds.Wind);
        foreach (var (round, pinwheel) in stage.Rounds.Zip(pinwheels))
        {
            var stick = pinwheel.Owner.Parent!;
            // A child of the stick, so it moves and grows with it in the ending. It stays hidden
            // until then, when the pinwheel shows the shape its round was about.
            var shape = stage
                .Prop(round.Lesson.Right[0].Picture, stick.Position, size: 0.5f, parent: stick, order: 2)
                .Hidden();
            stage
                .Ending.Before.Move(stick, stick.Position with { Y = -2.1f }, GrowTime)
                .Scale(stick, 1.5f, GrowTime)
                .Show(shape);
        }
        foreach (var round in stage.Rounds)
        {
            // The place in this list is also the option's index in the controller, which
            // ShowRedMask uses to find the tapped shape.
            foreach (var (place, option) in round.Options.Index())
                Dress(stage, game, option, place);
            round.Correct.After.Signal(() => game.FadeAllOptions(stage.Effects.fadeSpeed), "clear the options");
            // The question stills the pinwheels, so that only the shapes to be tapped are moving
            // while the child searches.
            round.Question.Before.Signal(() => Turn(false), "still the pinwheels");
            round.Correct.Before.Signal(() => Turn(true), "turn the pinwheels");
        }

        void Turn(bool toggle) => Array.ForEach(pinwheels, pinwheel => pinwheel.ToggleRotation(toggle));
    }

    /// <summary>From the hub down.</summary>
    private static Sprite Stick(float length) =>
        Drawn.Sprite(
            $"pinwheel stick {length}",
            s =>
            {
                // The length is in world units and the drawing in pixels. The stick hangs down
                // from y = 0, so the prop can be placed at the hub.
                var foot = length * Screen.PixelsPerUnit;
                s.Shadow(0, foot, 24);
                s.Bold(Box(-4, 0, 8, foot, 3), Paints.Timber, 2);
                s.Tuft(0, foot + 4, 0.8f, Paints.Grass.Dark(0.2f));
            }
        );

    private static void Dress(Stage stage, Game_013_OverrideScript game, StagedOption option, int place)
    {
        // The controller looks this part up by its name, so each wrong option needs one under
        // exactly that name.
        var mask = stage
            .Prop(RedMask, option.Object.Position, parent: option.Object, order: 2)
            .Named(Game_013_OverrideScript.RedMask)
            .Hidden();
        stage
            .Prop(Pin, option.Object.Position, parent: option.Object, order: 1)
            .Add(new FadesWith { Leader = option.Object.Picture() });
        // Replaced by a circle of radius 1.05, which covers the same area at each angle, so the
        // place to tap does not change as the shape turns.
        option.Object.Require<Collider>().Destroy();
        option.Object.Add(new CircleCollider { Radius = Size / 2 });
        // The animation is attached before RandomRotation, which requires an Animator on its
        // owner. At speeds from 0.5 to 2, a full turn takes between 32 and 8 seconds.
        option.Object.Animated(Turning(seconds: 16)).Add(new RandomRotation());
        if (option.IsRight)
            return;
        // Only wrong options come this far. The mask shows before the feedback is spoken and goes
        // afterwards, when the faded wrong options are also brought back.
        option.Feedback.Before.Signal(() => game.ShowRedMask(place), nameof(game.ShowRedMask));
        option.Feedback.After.Hide(mask).Signal(game.FadeInWrongOptions);
    }

    private static RandomRotation Pinwheel(Stage stage, StagedRound round)
    {
        var hub = new Vector2(round.FromMiddle(step: 1.9f), -2.7f);
        var stick = stage.Prop(Stick(1.1f), hub);
        var blades = Drawn.Sprite(
            $"pinwheel {round.Number}",
            s =>
            {
                // Four blades a quarter turn apart, in two alternating colors: round index 0 uses
                // 0, 1, 0, 1. Each using block undoes its rotation before the next blade.
                for (int blade = 0; blade < 4; blade++)
                    using (s.At(0, 0, degrees: 90 * blade))
                        s.Bold(Curve("M0 0V-44Q34-30 0 0Z"), Paints.Bright(round.Index + blade % 2), 2);
                s.Flat(Disc(0, 0, 6), Ink.White);
            }
        );
        return stage.Prop(blades, hub, parent: stick, order: 1).Animated(Turning(seconds: 2)).Add(new RandomRotation());
    }
}
