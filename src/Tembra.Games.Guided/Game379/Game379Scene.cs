/*
 * Sets out a counting game in which a monkey's speech bubble shows a number and the child taps the
 * one of two crates that holds as many coconuts. Trays builds both crates once, and they serve in
 * all rounds; only the coconut picture laid over them changes, through the sprite offered for each
 * round. The controller therefore fades coconuts and trays separately. Tray, crate and coconuts
 * share the measures Zoom and Stacked, so a change to one of these moves them all alike.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game379;

/// <summary>
/// At the lagoon, a monkey asks for a number of coconuts, and the child taps the two trays that hold so many.
/// </summary>
public sealed class Game379Scene() : GuidedScene(379, Setting.Lagoon, new TeenNumbers(level: 3, Pictures.Coconut))
{
    private const float TrayWidth = 3.7f;
    private const float TableTop = -2.4f;
    private static readonly Vector2 Sand = new(0, -4.7f);

    /// <summary>How far the crate reaches beyond its trays.</summary>
    private const float Rim = 0.13f;
    /// <summary>
    /// The next fields build on each other: Zoom and Stacked measure Tray, and Crate uses all
    /// three. Static fields are initialised from top to bottom, so this order has to stay.
    /// </summary>
    private static readonly Sprite Tray = Groups.TenFrame(0);
    private static readonly float Zoom = TrayWidth / Tray.Size.X;

    /// <summary>The pixels from one tray to the one that stands on it.</summary>
    private static readonly float Stacked = Tray.PixelSize.Y - 12;

    /// <summary>
    /// Drawn at its final size, with Zoom already worked in, so it is placed without a width,
    /// unlike Tray. Half its height is Zoom * Stacked + rim, the same distance at which Trays sets
    /// the centre above the table.
    /// </summary>
    private static readonly Sprite Crate = Drawn.Sprite(
        "coconut crate",
        s =>
        {
            var rim = Rim * Screen.PixelsPerUnit;
            var (width, height) = (Zoom * (Tray.PixelSize.X - 12) + 2 * rim, 2 * (Zoom * Stacked + rim));
            s.Shadow(0, height / 2, width * 0.52f);
            s.Bold(Box(-width / 2, -height / 2, width, height, 10), new Ink(Palette.Wood), 5);
        }
    );

    public override Sprite Icon => Pictures.Coconut;
    protected override Line Story => new("The monkey has come to buy coconuts!", "¡El mono vino a comprar cocos!");
    protected override int RoundCount => GP_Game_379ChallengeController.LastChallenge;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.OwnSubjects();
        stage.Prop(Layout.Table().Furniture!(stage.Scene.Setting), new Vector2(0, TableTop), order: -8);
        var monkey = stage.Standing(Pictures.Monkey, new Vector2(0, TableTop), size: 2.4f, order: 2);
        // Bubbles in round order, as the controller picks them by challenge number less 1.
        var numbers = stage.Each(round => Holders.SpeechBubbleOf(0).With(round.Lesson.Shown[0]).Fitted(2.1f, 2.1f));
        var number = stage.Prop(numbers[0], new Vector2(0, 0.65f)).Picture();
        // Stays invisible until OnChallengeStarting sets the colour to white.
        number.Alpha = 0;
        var game = stage.Controller(
            new GP_Game_379ChallengeController { middleNumber = number, middleNumberImages = numbers }
        );
        SceneObject[] sides = [Trays(stage, -3.1f), Trays(stage, 3.1f)];
        stage.HowToPlay = Patter.TapIt;
        stage.Intro.After.Signal(game.SwitchSecondMouthResolver);
        stage.Ending.Before.Signal(game.SwitchFirstMouthResolver);
        // In the end the table belongs to all that the monkey has bought.
        stage.Reunites(
            round =>
                Cards
                    .Blank(Hue.Brown, 340, 300)
                    .With(Groups.TenFrame((int)round.Lesson.Right[0].Value, Pictures.Coconut)),
            TableTop,
            step: 3.3f,
            size: 3.2f
        );
        // A child of the monkey, so it travels along when the monkey hops down from the table to
        // the sand at the end.
        var treat = stage
            .Prop(Pictures.Coconut, monkey.Position + new Vector2(-0.45f, 0.65f), size: 0.75f, monkey, order: 3)
            .Hidden();
        stage.Ending.Before.Show(treat).Move(monkey, Sand, 0.7, hop: 0.6f);
        foreach (var round in stage.Rounds)
        {
            // Alternates the right side: rounds 1, 2 and 3 give 1, 0 and 1, which is right, left,
            // right, as sides lists the left one first.
            var right = round.Number % sides.Length;
            foreach (var (place, side) in sides.Index())
            {
                var choice = place == right ? round.Lesson.Right[0] : round.Lesson.Wrong[0];
                // The side stays and only its coconuts change with the round; each side gets
                // either the right number or the wrong one.
                round.Offer(side, choice, place == right).Data.optionSprite = Coconuts((int)choice.Value);
            }

            round.Turns.Add(new Turn(Move.Tap(sides[right]), Move.Tap(sides[1 - right])));
            round.Correct.Before.Play(monkey, Motions.Hop).Sound(Sounds.Giggle);
            // In round 2 only, a hint after the prompt wiggles the right option, here place 0.
            if (round.Number == 2)
                round.Prompt.After.Signal(() => game.WiggleOption(right));
        }
    }

    /// <summary>An option whose own picture is the coconuts, over two empty trays.</summary>
    private static SceneObject Trays(Stage stage, float x)
    {
        // Raised by half the crate's height, so that the crate's lower edge rests exactly on the
        // table. The controller wiggles this holder and not the option itself.
        var holder = new SceneObject("Holder", stage.Play)
        {
            Position = new Vector2(x, TableTop + Rim + Stacked / Screen.PixelsPerUnit * Zoom),
        };
        // A picture of no coconuts draws nothing but has the full size of both trays, so the
        // option has its extent before a round gives it a sprite.
        var option = stage.Prop(Coconuts(0), holder.Position, parent: holder).AsOption();
        // Half a step up and half a step down from the centre puts the two trays one Stacked
        // apart, just as Coconuts spaces its tens. The negative orders keep trays and crate behind
        // the coconuts.
        foreach (var half in (float[])[0.5f, -0.5f])
        {
            var tray = new SceneObject("Tray", option)
            {
                LocalPosition = Vector2.UnitY * half * Stacked / Screen.PixelsPerUnit * Zoom,
            };
            // The figure sits in a child of the option because FadeInner looks for one in each
            // child; it starts unseen until challenge 1 fades it in.
            stage.Prop(Tray, tray.Position, TrayWidth, tray, order: -1).AsFigure().Unseen();
        }

        var crate = new SceneObject("Crate", option);
        stage.Prop(Crate, crate.Position, parent: crate, order: -2).AsFigure().Unseen().OnPlate();
        option.Picture().Alpha = 0;
        return option;
    }

    /// <summary>
    /// Holds at most 20, ten to a tray; a further one would land below the lower tray. The picture
    /// is painted at the tray's own pixel size and then scaled by Zoom to fit the trays as shown.
    /// </summary>
    private static Sprite Coconuts(int count)
    {
        const float Cell = 56;
        return Mounting.Resized(
            Composed.Painted(
                $"{count} coconuts for two trays",
                Tray.PixelSize.X,
                2 * Tray.PixelSize.Y,
                canvas =>
                {
                    // Whole-number division picks column, tray and row. Place 13, the fourteenth
                    // coconut, gets column 13 % 5 - 2 = 1, the second tray by 13 / 10 = 1, and
                    // that tray's upper row by 13 % 10 / 5 = 0. As y grows downwards, the first
                    // ten fill the upper tray.
                    for (var place = 0; place < count; place++)
                        canvas.DrawFitted(
                            Pictures.Coconut,
                            Composed.Around(
                                (place % 5 - 2) * Cell,
                                (place / 10 - 0.5f) * Stacked + (place % 10 / 5 - 0.5f) * Cell,
                                46,
                                46
                            )
                        );
                }
            ),
            Zoom
        );
    }
}
