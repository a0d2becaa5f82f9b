/*
 * Builds the kitchen game, in which cookies are dragged from a pastry board to a tray and handed
 * in with a button. Build creates the controller, and while doing so calls Bake for each round,
 * which lays out the cookies, offers them as options and lists the turns. The loops that follow
 * depend on those options and add the spoken replies, with jumps chosen by the controller's state.
 * Cookie paints each picture from the plain shape, and Reach gives its touch area and its width in
 * the row.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.CookieTrays;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game495;

/// <summary>In the kitchen, the child puts every cookie of one shape on a tray.</summary>
public sealed class Game495Scene() : ChallengeScene(495, Setting.Kitchen.Cleared, new AllOfAShape(level: 1))
{
    /// <summary>
    /// The number drawn for each round and also the divisor for the gaps in Bake, so the row is
    /// even only while both use this value.
    /// </summary>
    private const int Cookies = 6;
    private const float CookieSize = 1.4f;
    private const float RowWidth = 9.6f;
    private const float ShelfLevel = 0.95f;
    private const float BoardMiddle = 1;

    /// <summary>How much closer the cookies lie on the tray, inside its rim.</summary>
    private const float OnTray = 0.93f;

    /// <summary>Where the cookies lie at first.</summary>
    private static readonly Sprite PastryBoard = Drawn.Sprite(
        "pastry board",
        s =>
        {
            s.Bold(Polygon(-408, -82, 408, -82, 438, 82, -438, 82).Rounded(16), 0xF0CB94, 6);
            s.Line("M-404-44H-250M-180-58H160M250-30H404M-404 52H-90M10 60H300M340 44H404", 0xE0B06C, 4);
        }
    );

    /// <summary>
    /// Shared by the drop zone, the star burst, the poof and the cookies' places on the tray, so
    /// that they move together.
    /// </summary>
    private static readonly Vector2 TrayPlace = new(0, -1.5f);

    /// <summary>Where the cookies of each round lie at the end: on the board, and then on the tray.</summary>
    private static readonly Vector2[] Sorted =
    [
        new(-3.3f, ShelfLevel + BoardMiddle),
        new(0, ShelfLevel + BoardMiddle),
        new(3.3f, ShelfLevel + BoardMiddle),
        new(-1.9f, TrayPlace.Y),
        new(1.9f, TrayPlace.Y),
    ];

    private static readonly Color Dough = Color.Hex("#E0A55C");
    private static readonly Color Crust = Color.Hex("#A86A2C");

    /// <summary>Of a cookie, in pixels.</summary>
    private const float Thickness = 8;

    /// <summary>Near enough to the middle for any shape.</summary>
    private const string Sprinkles = "M-17-5l5 5M-5 12l7-2M-2-14l6 3M13 4l-2 7M12-8l5-4M-2 0l3-4";

    protected override Line Story => new("Our cookies are ready!", "¡Nuestras galletas ya están listas!");

    public override Sprite Icon => Cookie(base.Icon);

    protected override void Build(Stage stage)
    {
        stage.Shelf(890, new Vector2(0, ShelfLevel), order: -8);
        stage.Prop(PastryBoard, new Vector2(0, ShelfLevel + BoardMiddle), order: -7);
        stage.Prop(stage.Furniture.Table(820, 110).WithPivot(0.5f, 0.93f), new Vector2(0, -2.55f), order: -8);
        var cookieTray = stage.DropZone(TrayPlace, stage.Furniture.Tray(806, 176), size: 10.1f);
        var button = SubmitButton.On(stage);
        // Bake runs inside this initialiser and fills each round's options. The loops below read
        // them, so they must come after it.
        var game = stage.Controller(
            new Game_495_ChallangeController
            {
                greenButton = button,
                sparkle = Fx.Sparkle.At(button.Owner.Position),
                sparkleTray = Fx.StarBurst.At(TrayPlace),
                poof = new(TrayPlace, size: 2.5f),
                fittingSound = Sounds.Drop,
                TargetList = stage.Each(round => Bake(stage, round, cookieTray, Move.Tap(button.Owner))),
            }
        );
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new Line("Drag them onto the tray.", "Arrástralos a la bandeja.") + Patter.PressGreen;

        foreach (var round in stage.Rounds)
        {
            // Has no link from another section. It is reached through its start time, which is
            // stored in the challenge data below.
            var tooFew = round.Section("too few", _ => game.IncorrectAnswerFinished);
            tooFew.Speech.Say(Patter.MoreToFind);
            round
                .FailedPrompt.Speech.Clear()
                .Say(new Line("That one does not belong.", "Esa no va aquí.") + round.Lesson.Reminder);
            var several = round.Section("several do not belong", _ => game.IncorrectAnswerFinished);
            several.Speech.Say(new Line("Some do not belong.", "Algunas no van aquí.") + round.Lesson.Reminder);
            // Decided when the failed prompt begins: with several strays the timeline jumps to the
            // section for them, and otherwise it goes on to the line about a single cookie.
            round.FailedPrompt.Before.GoTo(several, when: () => game.HadSeveralStrays);
            round.Data.challangeData.challangeAutoCompleteTime = tooFew.Start;
            round.Data.challangeData.challengeSpecialAnimTime = round.Correct.Start;
        }
        stage.Ending.Before.Fade(button.Owner, 0);
        // Uses the right options only and paints their cookies afresh. Sorted is indexed by round,
        // so it needs a place for every round.
        foreach (var round in stage.Rounds)
            stage.Exhibits(
                round.Options.Where(option => option.IsRight).Select(option => Cookie(option.Choice.Picture)),
                Sorted[round.Index],
                step: 1
            );
        stage.Every(round => round.Question.After).Signal(game.StoreLocalPos);
        foreach (var round in stage.Rounds)
        {
            var press = round.Section("press the button", flow => flow.PromptFinished);
            press.Speech.Say(Patter.PressGreen);
            // HasEnough counts cookies without asking whether they are right, so the child is sent
            // to the button even with a wrong one on the tray.
            round.Prompt.Before.Signal(game.StartPulsing).GoTo(press, when: () => game.HasEnough);
        }
        stage.Every(round => round.Correct.After).Signal(game.FadeOutShapes).Wait(0.5);
    }

    /// <summary>Lays a round's cookies on the board with equal gaps, each above its place on the tray.</summary>
    private static ListOfOpp Bake(Stage stage, StagedRound round, SceneObject tray, Move handIn)
    {
        // Filled in the same order as the options are offered. The controller looks up a cookie's
        // place on the tray by the option's index, so the two orders must not part.
        List<SceneObject> onTray = [];
        var cookies = round
            .Mixed(Cookies)
            .Select(choice => (Choice: choice, Picture: Cookie(choice.Picture).Fitted(CookieSize, CookieSize)))
            .Select(cookie => (cookie.Choice, cookie.Picture, Reach: Reach(cookie.Picture)))
            .ToList();
        // Shares out what the cookies leave free, with half a gap at either end. Six cookies 1.4
        // wide take 8.4 of 9.6, so the gap is 0.2, the first starts at -4.7 and the last ends at
        // 4.7.
        var gap = (RowWidth - cookies.Sum(cookie => cookie.Reach.Width)) / Cookies;
        var left = (gap - RowWidth) / 2;
        foreach (var (choice, picture, reach) in cookies)
        {
            // Here left is where the touch area should begin. Taking off reach.Min.X allows for
            // pictures whose painted part is not centred on their origin.
            var place = new Vector2(left - reach.Min.X, ShelfLevel + BoardMiddle);
            left += reach.Width + gap;
            var cookie = stage.Prop(picture, place, parent: round.Group);
            cookie.Add(BoxCollider.Over(reach));
            cookie.AsOption().Picture().Alpha = 0;
            // A hidden copy that marks where the cookie lies on the tray. A cookie at x = -4 on
            // the board has its copy at -3.72.
            onTray.Add(stage.Prop(picture, new Vector2(place.X * OnTray, TrayPlace.Y), parent: round.Group).Hidden());
            var option = round.Offer(cookie, choice, round.Lesson.Right.Contains(choice));
            option.DropsOn([tray], own: tray, onTray[^1], round.FailedPrompt);
        }

        // Every turn offers the same wrong move, with the first cookie that does not belong. A
        // round without such a cookie would throw here.
        var wrong = Move.Drag(round.Options.First(option => !option.IsRight).Object, tray);
        // One turn for each right cookie, each of which also knows how to hand in, and then a last
        // turn that is only the press of the button.
        foreach (var right in round.Options.Where(option => option.IsRight))
            round.Turns.Add(new Turn(Move.Drag(right.Object, tray), wrong) { HandIn = handIn });
        round.Turns.Add(new Turn(handIn));
        return new([.. onTray]);
    }

    /// <summary>The cookie itself, without the empty corners of its picture, but large enough for a finger.</summary>
    private static Bounds Reach(Sprite cookie) =>
        Bounds.Around(
            cookie.PaintedBounds.Center,
            Vector2.Max(cookie.PaintedBounds.Size, new Vector2(Scenery.SmallestTarget))
        );

    /// <summary>The shape as icing on a cookie of the same outline, with rounder corners.</summary>
    private static Sprite Cookie(Sprite shape)
    {
        const float Corner = 9;
        const int Smoothness = 12;
        var size = shape.PixelSize;
        var (dough, crust) = (shape.Silhouette(Dough), shape.Silhouette(Crust));
        // The extra size is just what the layers need. For a shape 100 pixels high the picture is
        // 126 high: half of it, 63, holds 50 for the shape, 9 for the corner and 4 for the shift.
        return Composed.Painted(
            $"cookie with {shape.Name}",
            size.X + 2 * Corner,
            size.Y + 2 * Corner + Thickness,
            canvas =>
            {
                // The crust goes down first and 4 pixels lower, and the dough covers it 4 pixels
                // higher, so that an edge of 8 pixels shows as the cookie's thickness.
                Spread(crust, Thickness / 2);
                Spread(dough, -Thickness / 2);
                // Drawn at 0.8 of its size and shifted with the dough, so that a rim of dough
                // stays visible around the icing.
                shape.Draw(canvas, Composed.Around(0, -Thickness / 2, 0.8f * size.X, 0.8f * size.Y));
                var s = new Sketch(canvas);
                using (s.At(0, -Thickness / 2))
                    s.Line(Sprinkles, Ink.White, 4);

                void Spread(Sprite layer, float down)
                {
                    // Stamps the silhouette twelve times around a circle of 9 pixels, one stamp
                    // every 30 degrees. Together they widen the outline by about 9 pixels and
                    // round its corners. Step 0 is shifted by (9, 0) and step 3 by (0, 9).
                    for (var step = 0; step < Smoothness; step++)
                    {
                        var (sin, cos) = MathF.SinCos(step * MathF.Tau / Smoothness);
                        layer.Draw(canvas, Composed.Around(Corner * cos, down + Corner * sin, size.X, size.Y));
                    }
                }
            }
        );
    }
}
