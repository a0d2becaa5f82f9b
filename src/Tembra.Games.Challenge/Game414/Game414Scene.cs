/*
 * Builds a counting game at a harbour that ends with a labelling round. In the counting rounds the
 * options are crates, and each solved round sends a ball from the host to the seal. The last round
 * hides that show and has three numerals dragged to the holds of a larger ship. Labels ties the
 * parts of this round together: the painted crates, the right answers, the drop places and the
 * cards all take their counts or order from it.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game414.Game_414_ChallengeController;

namespace Tembra.Games.Challenge.Game414;

/// <summary>
/// At the harbour, a seal catches a ball for every crate that is counted. At last the child labels a ship's three
/// holds.
/// </summary>
public sealed class Game414Scene()
    : ChallengeScene(414, Setting.Harbour, new FindTheGroup(level: 2, Pictures.Pineapple))
{
    private const float LabelSize = 1.4f;
    private const float HoldStep = 2.7f;

    /// <summary>The pixels from the ship's deck down to the edge of the pier.</summary>
    private const float Pier = 158;

    private static readonly Vector2 Deck = new(0, 1.15f);
    private static readonly Vector2 Rock = new(0, -0.65f);
    private static readonly Vector2 Berth = new(3.4f, 0.35f);

    /// <summary>By label: how many it says, and which hold from the middle has so many.</summary>
    private static readonly (int Count, int Hold)[] Labels = [(2, 0), (4, 1), (5, -1)];

    private static readonly Sprite Ship = Composed.Painted(
        "ship with three holds",
        900,
        420,
        canvas =>
        {
            var s = new Sketch(canvas);
            // Hold steps become pixels here, so the crates line up with the places that PlaceUnder
            // sets in units: 5 on the left, 2 in the middle, 4 on the right.
            foreach (var (count, hold) in Labels)
                canvas.DrawFitted(
                    Bags.OpenCrate.With(Groups.Of(Pictures.Pineapple, count, 6)),
                    Composed.Around(hold * HoldStep * Screen.PixelsPerUnit, -97, 204, 204)
                );
            // The bridge of the small ship, only nearer.
            s.Bold(Box(352, -166, 34, 70, 5), Paints.Lemon, 5);
            s.Bold(Box(332, -104, 74, 110, 9), Ink.White, 5);
            s.Flat(Box(345, -86, 48, 30, 6), Paints.Water.Light(0.3f));
            // It lies behind the pier, which hides its keel.
            using (s.Within(Box(-450, -10, 900, 10 + Pier)))
                s.Bold(Polygon(-420, 0, 420, 0, 340, 200, -340, 200).Rounded(8), Paints.Cobalt, 10);
            // Painted last, from y -10 to 10, it covers the bottoms of the crates, which reach y
            // 5, and the upper edge of the hull.
            s.Bold(Box(-432, -10, 864, 20, 9), Paints.Timber, 3);
        }
    );

    /// <summary>It waits until its last crates are counted.</summary>
    private static readonly Sprite FruitShip = Composed.Painted(
        "small fruit ship",
        310,
        250,
        canvas =>
        {
            // The centres fall at x -106, -54 and -2. The box painted afterwards starts at y 2 and
            // hides the lower part of the fruit, so it looks loaded.
            foreach (var (place, fruit) in ((Thing[])[Pictures.Banana, Pictures.Orange, Pictures.Pear]).Index())
                canvas.DrawFitted(fruit, Composed.Around(52 * place - 106, -4, 58, 58));
            var s = new Sketch(canvas);
            s.Bold(Box(-136, 2, 164, 32, 4), Paints.Timber, 3);
            s.Freighter(0, 34, 290, Paints.Cobalt);
        }
    );

    private static readonly Sprite SealRock = Drawn.Sprite(
        "rock in the sea",
        s =>
        {
            s.Rock(0, 0, 1.45f, Paints.Stone.Dark(0.12f));
            s.Flat(Oval(12, 2, 112, 7), Ink.White.Alpha(0.7f));
        },
        Posture.Floats
    );

    public override Sprite Icon => Pictures.Pineapple;

    protected override Line Story => new("The fruit ship has come in!", "¡Llegó el barco de la fruta!");

    /// <summary>
    /// Only the labelling challenge is rewritten. Its right answers keep the order of Labels, 2, 4,
    /// 5, because SetOutLabels matches them by index.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge != LabelChallenge
            ? round
            : round with
            {
                Question = new(
                    "Drag each number to the group that has that many.",
                    "Arrastra cada número al grupo que tiene esa cantidad."
                ),
                Reminder = round.Hint,
                Explanation = new("Every group has its number.", "Cada grupo tiene su número."),
                Right = [.. Labels.Select(label => Choices.Numeral(label.Count))],
            };

    protected override void Build(Stage stage)
    {
        // The ship with its labels is still there for the farewell.
        stage.EndsWith(Kept.LastRound);
        // The labelling round is picked by position here but by number in Adapted, so
        // LabelChallenge has to be the last round.
        var (counting, labelling) = (stage.Rounds.SkipLast(1).ToList(), stage.Rounds[^1]);
        stage.Options(
            new()
            {
                On = Bags.OpenCrate,
                Size = new(2.8f),
                Layout = Layout.Ground(-3.8f),
                From = new SceneObject("Hold of the ship", stage.Play) { Position = Berth },
                Input = () => new Game_414_InteractionManager(),
                In = round => round != labelling,
            }
        );
        var ship = stage.Prop(Ship, Deck, parent: labelling.Group, order: -9).Unseen();
        var game = stage.Controller(
            new Game_414_ChallengeController
            {
                opp5LabelIntro = [.. Labels.Select(label => stage.Clip(Patter.Count(label.Count)))],
                sparkle = [.. counting.Select(round => Fx.Sparkle.At(round.Right.Home))],
                drawing = ship.Picture(),
                opp5Sparkle = Fx.Sparkle.Create(),
            }
        );
        stage.Rules.optionHasMultipleSprites = false;
        stage.RevealOptions = game.FadeInOptions;

        // One parent for ship, rock, seal and balls, so the labelling round can clear them all
        // with a single switch.
        var show = new SceneObject("Seal's show", stage.Play);
        stage.Prop(FruitShip, Berth, size: 3, show, order: -5);
        stage.Prop(SealRock, Rock, parent: show, order: -4);
        var seal = stage.Prop(Pictures.Seal, Rock + Vector2.UnitY * 1.8f, size: 1.9f, show, order: -3);
        foreach (var round in counting)
        {
            // Fruit would be counted along with what is in the crates.
            var ball = stage
                .Prop(Pictures.Ball, Rock + new Vector2(-0.45f, 2.95f + 0.66f * round.Index), size: 0.8f, show)
                .Hidden()
                .Animated(Motions.Sway);
            // The target of the move is read now, while the ball still has its place in the stack.
            // The signal puts it at the host only when the round is solved. The places are 0.66
            // apart: y 2.3, 2.96 and so on.
            round
                .Solved.Story.Signal(() => ball.Position = stage.Cast.Host.Owner.Position, "throw a ball")
                .Show(ball)
                .Move(ball, ball.Position, Tossing.Time, hop: 1.5f)
                .Play(seal, Motions.Squash);
            round.Correct.After.Signal(game.FadeOutCorrectAns);
        }

        labelling.Prepare(() => show.Active = false);
        // Kept outside the show, which is inactive by the farewell, so the seal can appear again
        // with one ball per counting round.
        var ashore = new SceneObject("Seal ashore").Hidden();
        stage.Standing(Pictures.Seal, new Vector2(-1.6f, -3.6f), size: 2, ashore);
        foreach (var round in counting)
            stage.Standing(Pictures.Ball, new Vector2(0.1f + 0.9f * round.Index, -3.6f), size: 0.8f, ashore);
        stage.Ending.Before.Show(ashore);
        SetOutLabels(stage, labelling);
        labelling.Question.Before.Signal(game.FadeInOpp5Obj).Sound(Sounds.ShipHorn).Wait(1);
        labelling.Solved.After.Signal(game.FadeOutAllSprites).Wait(0.3);
    }

    /// <summary>The dashed place under a crate. A label that is let go on the crate itself belongs there too.</summary>
    private static SceneObject PlaceUnder(Stage stage, StagedRound round, int hold)
    {
        const float Height = 4.2f;
        const float Size = LabelSize + 0.1f;
        var place = stage
            .DropZone(Deck + new Vector2(hold * HoldStep, -0.98f), size: Size, parent: round.Group)
            .Unseen();
        // Stretches the box upwards only: the offset of (4.2 - 1.5) / 2 = 1.35 keeps its lower
        // edge at -0.75 and lifts the upper one to 3.45, over the crate.
        var area = place.Require<BoxCollider>();
        (area.Size, area.Offset) = (new(Size, Height), new(0, (Height - Size) / 2));
        return place;
    }

    private static void SetOutLabels(Stage stage, StagedRound round)
    {
        // Places, cards and placed all follow Labels, so one index stands for the same number in
        // each.
        SceneObject[] places = [.. Labels.Select(label => PlaceUnder(stage, round, label.Hold))];
        Sprite[] cards = [.. Labels.Select(label => Cards.Numeral(label.Count, Hue.At(label.Count)))];
        SceneObject[] placed =
        [
            .. places.Zip(cards, (place, card) => stage.Prop(card, place.Position, LabelSize, round.Group).Hidden()),
        ];
        var miscounted = round.Correction(Patter.TryAgain);
        foreach (var (index, number) in round.Lesson.Right.Index())
        {
            // The cards lie at x -2.7, 0 and 2.7 as 2, 4, 5, while their holds are at 0, 2.7 and
            // -2.7, so no label starts below its own crate.
            var card = stage
                .Prop(cards[index], new Vector2(HoldStep * (index - 1), -2.7f), LabelSize, round.Group)
                .Unseen();
            var label = round.OfferDragged(
                card,
                number,
                new Game_414_InteractionManager { optionType = GameCategory.DragDrop }
            );
            label.DropsOn(places, places[index], placed[index], miscounted);
            // Sorts the targets into the order of places, whatever order they have after DropsOn.
            // An object missing from places would get -1 and come first.
            label.Record.targetObjData =
            [
                .. label.Record.targetObjData.OrderBy(target => Array.IndexOf(places, target.targetObject)),
            ];
            // The second move goes to the next place, wrapping from the last to the first. With
            // three places that is a wrong one for every label.
            round.Turns.Add(
                new Turn(Move.Drag(card, places[index]), Move.Drag(card, places[(index + 1) % places.Length]))
            );
        }
        round.Options[1].Data.overrideFadingSprites = places;
    }
}
