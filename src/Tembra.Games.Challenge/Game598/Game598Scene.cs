/*
 * Stages a sum of three groups of animals, answered by dragging number tiles into four boxes.
 * Build makes the tiles, boxes and signs once for all rounds, while Pens makes the animals of each
 * round and the sprites for its first three boxes. The controller receives all of this and picks a
 * round's share by challenge number. After the rounds, the encore pauses the timeline until the
 * host is tapped; then the trick plays and leads into the ending.
 */
using Tembra.Games.Challenge.Sets.AnimalSums;
using Tembra.Games.Sets.EquationBoxes;

namespace Tembra.Games.Challenge.Game598;

using Game = Override_Game_598_ChallangeController;

/// <summary>
/// At the market, the child counts three groups of animal customers, and writes their sum with number tiles.
/// </summary>
public sealed class Game598Scene()
    : ChallengeScene(
        598,
        Setting.Market.Cleared,
        new AddingGroups(
            level: 3,
            [
                [1, 2, 3],
                [2, 4, 1],
                [4, 1, 3],
                [3, 4, 2],
                [4, 2, 3],
            ],
            [Pictures.Rabbit, Pictures.Duck, Pictures.Hedgehog]
        )
    )
{
    /// <summary>
    /// The tiles run from 1 to 10, one of each, so the lesson's counts and sums must stay in that
    /// range. The largest sum here is 9, and no round needs the same number in two boxes.
    /// </summary>
    private const int Tiles = 10;
    private const float Side = 1.3f;
    private const float BoxSize = Side + 0.15f;
    private const float Step = 2.42f;
    private const float BoardLevel = -0.25f;
    private const float PenLevel = 2.15f;
    private const float SmallAnimal = 0.66f;

    /// <summary>So many of them stand behind the animals when the game ends.</summary>
    private const int SumsBehind = 3;

    private static readonly Vector2 PenSize = new(1.95f, 2.3f);

    private static readonly Bounds Tray = Bounds.Around(new Vector2(0, -2.47f), new Vector2(9.2f, 2.7f));

    public override Sprite Icon => Pictures.Rabbit;
    protected override Character Host => Character.Qaro;
    protected override Line Story =>
        new("So many animals have come to the market!", "¡Cuántos animales vinieron al mercado!");

    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Question = new(
                "Drag a number under each group. Then show how many there are in all.",
                "Arrastra un número debajo de cada grupo. Luego muestra cuántos hay en total."
            ),
            Hint = Line.Empty,
        };

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        // The numbers lie ready: nobody writes them.
        stage.Intro.Speech.Say(Patter.Opening(Story, new("Let's add!", "¡Vamos a sumar!")));
        var counter = new SceneObject("Counter", stage.Play);
        stage.SectionedBoard(lines: [-1.05f, 0.55f], counter);
        SceneObject[] tiles =
        [
            .. Layout
                .Grid(Tiles / 2, Tray)
                .Places(Tiles, 0)
                .Select(
                    (place, index) => stage.NumberTile(index + 1, place, new Override_Game_598_InteractionManager())
                ),
        ];
        // One box for each group, and a last one for the sum.
        SceneObject[] boxes =
        [
            .. Enumerable.Range(0, Game.Groups + 1).Select(box => stage.DropZone(Column(box), size: BoxSize).Unseen()),
        ];
        // Only the sum's box gets its frame here. The first three get theirs with each challenge,
        // from its CalculationBox.
        boxes[^1].Picture().Sprite = Slot(stage);
        var numbers = Array.ConvertAll(boxes, box => stage.Prop(Choices.Gap, box.Position, Side).Unseen());
        // Each sign stands half a step to the right of the box with its index: the first box is at
        // x -3.63, its plus at -2.42. The query is lazy, so the signs are made when the
        // controller's list is filled, and going through it again would make three more.
        var signs = "++=".Select(
            (sign, box) =>
                stage.Prop(Lettering.Of($"{sign}", size: 90), Column(box) + Vector2.UnitX * Step / 2).Unseen()
        );
        // The section is opened before the controller, which needs its start time, and filled
        // further down, because its signals call the controller.
        var magic = stage.Script.Section("the host's trick");
        // The controller reads calculationBox and counts at ChallengeId - 1, so both must keep the
        // order of the rounds. Its AnswerBoxSpriteRenderer expects the signs before the boxes.
        var game = stage.Controller(
            new Game
            {
                Game_598_Material = new(stage.Cast.Host.Owner, stage.Cast.AvatarFront, stage.Cast.AvatarSide),
                NumberSpriteRenderer = [.. tiles.Select(Scenery.Picture)],
                AnswerBoxSpriteRenderer = [.. signs.Concat(boxes).Select(Scenery.Picture)],
                AnswerBoxNumberSpriteRenderer = [.. numbers.Select(Scenery.Picture)],
                calculationBox = [.. stage.Each(round => Pens(stage, round))],
                poofObject = new(size: 0.8f),
                QaroJumpTime = magic.Start,
                counts = stage.Each(round =>
                    stage.Clip(
                        round
                            .Lesson.Quantities.Select(group =>
                                Wording.HowManyThere(group.Thing) + Patter.Count(group.Count)
                            )
                            .Aggregate((said, next) => said + next)
                    )
                ),
            }
        );
        stage.Keyboard = new Override_Game_598_KeyboardAccessibilityManagerGenericScript();
        stage.NeverFadesOptions();
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = Line.Empty;
        stage.RevealOptions = game.FadeInNumberAndANswerBoxes;
        // The encore switches the hand gesture on, so each question makes sure that it is off.
        stage.Every(round => round.Question.Before).Signal(game.HandGestureTurnOff);
        foreach (var round in stage.Rounds)
        {
            round.WritesSum(game, tiles, boxes);
        }

        var encore = stage.InvitesAfterwards(
            new("Tap me, and I will show you a trick!", "¡Toca mi mano y te enseño un truco!")
        );
        encore
            .Before.Signal(() => game.HandGestureRequiredbool(true), "free the hands")
            .Fade(counter, 0)
            .Signal(() => game.StartQaroTouch = true, "wait for a tap on the host");
        // Holds the timeline here, so that the trick does not start before the host is tapped.
        encore.End = game.PauseTimeline;
        // The turn counts only once the encore has set StartQaroTouch.
        stage.Key.Ending.Add(new Turn(Move.Tap(stage.Cast.Host.Owner)) { When = () => game.StartQaroTouch });
        // The first pass makes host and avatar vanish, the second brings them back. The loop
        // variable is new in each pass, so each signal keeps its own value although it runs much
        // later.
        foreach (var vanishes in (bool[])[true, false])
            magic
                .Speech.Sound(Sounds.Poof)
                .Effect(Fx.Poof, Floor.Host + Vector2.UnitY, scale: 2)
                .Effect(Fx.Poof, Floor.Avatar + Vector2.UnitY, scale: 2)
                .Signal(() => game.FadeAvatarAndHost(vanishes), "the trick")
                .Wait(1.2);
        magic.Then(stage.Ending);
        // Each entry holds a round's counts and then their sum, as 1, 2, 3, 6. The first three of
        // the five rounds go on the upper level and the other two on the lower.
        var sums = stage.Each(NumbersOf);
        stage.PutsUpSigns("+", sums[..SumsBehind], level: -1);
        stage.Reunites(stage.Rounds[0].Lesson.Quantities.Select(group => group.Thing.Sprite), -2.35f, size: 1.45f);
        stage.PutsUpSigns("+", sums[SumsBehind..], level: -4.4f);
    }

    private static int[] NumbersOf(StagedRound round)
    {
        var groups = round.Lesson.Quantities.Select(group => group.Count).ToArray();
        return [.. groups, groups.Sum()];
    }

    /// <summary>
    /// Centres the four boxes on x 0: with Groups / 2 = 1.5, box 0 lies at 2.42 * -1.5 = -3.63 and
    /// box 3 at 3.63. A whole-number division would shift them all to the right.
    /// </summary>
    private static Vector2 Column(int box) => new(Step * (box - Game.Groups / 2f), BoardLevel);

    private static Sprite Pen(Hue hue) => Cards.Blank(hue, 188, 226);

    /// <summary>Each group in a pen above its box, and everyone together above the sum.</summary>
    private static CalculationBox Pens(Stage stage, StagedRound round)
    {
        // Collects only the animals in the group pens, which carry the counting script. Those
        // gathered above the sum are plain props and stay out of the list.
        List<SceneObject> animals = [];
        var everyone = round
            .Lesson.Quantities.SelectMany(group => Enumerable.Repeat(group.Thing, group.Count))
            .ToList();
        // The gathering stands over the sum's box, whose index is Groups. Its square is three
        // small animals wide and high, just enough for the largest sum, 9.
        var gathering = Bounds.Around(Column(Game.Groups) with { Y = PenLevel }, new Vector2(3 * SmallAnimal));
        foreach (var (thing, place) in everyone.Zip(Layout.Grid(3, gathering).Places(everyone.Count, 0)))
            stage.Prop(thing, place, 0.95f * SmallAnimal, round.Group);
        // The sum's pen takes the hue after those of the groups: in round 1 the groups have 1, 2
        // and 3, and the sum has 4.
        stage.Prop(Pen(Hue.At(round.Number + Game.Groups)), gathering.Center, parent: round.Group, order: -8);
        foreach (var (box, group) in round.Lesson.Quantities.Index())
        {
            var pen = Bounds.Around(Column(box) with { Y = PenLevel }, PenSize);
            stage.Prop(Pen(Hue.At(round.Number + box)), pen.Center, parent: round.Group, order: -8);
            // Two to a row, so the largest group, 4, makes two rows.
            animals.AddRange(
                Layout
                    .Grid(2, pen)
                    .Places(group.Count, 0)
                    .Select(place => stage.Animal(round, group.Thing, place, new Game_598_AnimalInteraction()))
            );
        }
        return new(
            [.. round.Lesson.Quantities.Select(group => group.Thing.Sprite.Fitted(0.72f, 0.72f))],
            [.. animals],
            [.. Enumerable.Repeat(Slot(stage), Game.Groups)]
        );
    }

    /// <summary>A number hides all of it.</summary>
    private static Sprite Slot(Stage stage) => stage.Furniture.Slot(116, 150).Fitted(Side, 0.93f * Side);
}
