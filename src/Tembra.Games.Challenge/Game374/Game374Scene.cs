/*
 * Stages a matching exercise in which a numbered bus seeks the stop whose board shows as many
 * dots. Build hands the two board sprites to the controller, puts a renderer behind the options
 * for it to fill, and writes the drives into each round's timelines. The bus comes in with the
 * question, goes to the right stop once the round is solved, and leaves with its passenger. The
 * drawing methods at the end share PaintStop, so the boards in play and those in the closing row
 * look alike.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.BusStops;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game374;

/// <summary>
/// In the city, a bus with a number on its roof looks for the stop with that many dots, and picks somebody up there.
/// </summary>
public sealed class Game374Scene() : ChallengeScene(374, Setting.Avenue, new MatchTheNumeral(level: 3))
{
    private const double DriveTime = 1.3;
    private const float Away = 10.5f;
    private static readonly Vector2 Street = new(0, -0.8f);
    private static readonly Thing[] Passengers =
    [
        Pictures.Penguin,
        Pictures.Rabbit,
        Pictures.Duck,
        Pictures.Monkey,
        Pictures.Kangaroo,
    ];

    public override Sprite Icon => Pictures.Bus;

    protected override Line Story => new("Every bus is looking for its stop!", "¡Cada autobús busca su parada!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Game_374_ChallengeControllerOverride
            {
                normal = BusStop(Hue.Blue),
                highlight = BusStop(Hue.Yellow),
                Tazlo = stage.Cast.Host.Owner,
            }
        );
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(2.6f, 1.3f),
                Layout = Layout.Row(y: -2.15f),
                // Clear of the dots.
                Mark = size => Marks.Star(size + new Vector2(1.5f, 1.3f)),
            }
        );
        // The renderers have no sprite yet. The controller puts the normal board into an option's
        // parent when it sets the option up, and swaps in the highlighted one after a right tap.
        stage.Rounds[0].Options.ForEach(option => option.Object.Parent!.Add(new SpriteRenderer { Order = 5 }));
        stage.Rules.optionHasMultipleSprites = true;
        // Lists the dots and the board behind them together, so that fading an option doesn't
        // leave its board standing.
        foreach (var option in stage.Rounds.SelectMany(round => round.Options))
            option.Data.overrideFadingSprites = [option.Object, option.Object.Parent!];

        // Both rows use the same step and middle, so each numbered bus ends up above its own
        // passenger and stop.
        stage.Reunites(round => NumberedBus.With(NumberOf(round)), level: -1.6f, step: 1.85f, middle: 0.15f);
        stage.Reunites(Waiting, level: -3.85f, step: 1.85f, size: 1.9f, middle: 0.15f);

        foreach (var round in stage.Rounds)
        {
            var bus = stage.Standing(Pictures.Bus, Street + Vector2.UnitX * Away, size: 3.8f, round.Group, order: -6);
            // As a child of the bus, the number travels with it. Its order is one below that of
            // the bus, so the bus covers the card's lower edge where they overlap.
            stage.Prop(NumberOf(round), bus.Position + Vector2.UnitY * 3.5f, parent: bus, order: -7);
            round.Question.Before.Sound(Sounds.Engine).Move(bus, Street, DriveTime).Wait(DriveTime);

            // Keeps the height of the street and takes only the column of the right option. The
            // passenger waits 2.5 to the inner side: a stop at 3 puts it at 0.5, and a stop at 0
            // puts it at 2.5.
            var stop = Street with { X = round.Right.Home.X };
            // Beside the board, clear of its dots and of host and avatar.
            var kerb = new Vector2(stop.X + (stop.X > 0 ? -2.5f : 2.5f), -3.85f);
            var passenger = stage.Standing(Passengers[round.Index], kerb, size: 1.7f, round.Group, order: 20).Hidden();
            round.Solved.Before.Enters(passenger).Move(bus, stop, DriveTime);
            // The passenger hops on and fades before the horn sounds and the bus leaves. The last
            // wait covers only half the drive, so the timeline goes on while the bus is still
            // moving.
            round
                .Solved.After.Sound(Sounds.Hop)
                .Move(passenger, stop + Vector2.UnitY * 0.7f, 0.6, hop: 1)
                .Wait(0.6)
                .Fade(passenger, 0, 0.2)
                .Sound(Sounds.Horn)
                .Move(bus, Street - Vector2.UnitX * Away, DriveTime)
                .Wait(DriveTime / 2);
        }
    }

    private static Sprite NumberOf(StagedRound round) => Cards.Blank(Hue.At(round.Index)).With(round.Lesson.Shown[0]);

    /// <summary>Its pivot is the middle of its board.</summary>
    private static Sprite BusStop(Hue hue) =>
        Drawn.Sprite(
            $"{hue} bus stop",
            s =>
            {
                s.Shadow(0, 134, 44);
                PaintStop(s, hue, ground: 134);
            }
        );

    /// <summary>The round's passenger below the board with its dots.</summary>
    private static Sprite Waiting(StagedRound round) =>
        Composed.Painted(
            $"{Passengers[round.Index]} at the stop with {round.Answer.Name}",
            250,
            270,
            canvas =>
            {
                // Moves the drawing up by 66, so that the board reaches from -132 to 0 and the
                // ground at 198 lands on 132. The whole is then balanced about the origin and fits
                // the height of 270.
                canvas.Translate(0, -66);
                PaintStop(new Sketch(canvas), Hue.Yellow, ground: 198);
                canvas.DrawFitted(round.Answer, Composed.Around(0, 0, 208, 104));
                canvas.DrawFitted(Passengers[round.Index], Composed.Around(66, 146, 110, 110));
            }
        );

    private static void PaintStop(Sketch s, Hue hue, float ground)
    {
        // The post is drawn first and starts at 40, above the board's lower edge at 66, so the
        // board hides its top. Its height follows from the ground: 94 for a ground of 134, and 158
        // for 198.
        s.Bold(Box(-9, 40, 18, ground - 40, 4), 0x8D97AD, 3);
        s.Bold(Box(-122, -66, 244, 132, 22), new Ink(hue.Color), 6);
        s.Flat(Box(-110, -54, 220, 106, 14), new Ink(Palette.Paper));
    }
}
