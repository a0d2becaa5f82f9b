/*
 * Sets up the train and turns each round's ordering lesson into draggable dice. Build first
 * switches the rules to dragging, then makes the wagons, since the numerals, the controller and
 * the drop targets refer to them. The order of the lesson's right choices is the answer: choice 0
 * belongs to wagon 0 and so on, while Offer mixes only where the dice wait. The first round is
 * reworked last, once Offer has filled its turns and options.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game370;

/// <summary>In the hills, the child loads five dice onto a train, from the fewest dots to the most.</summary>
public sealed class Game370Scene() : GuidedScene(370, Setting.Hills, new OrderDots(level: 4))
{
    private const float Step = 1.95f;
    private const float DieSize = 1.7f;
    private const float Level = 0.7f;
    private static readonly Line DragInOrder = new(
        "Drag them onto the train, one after another.",
        "Arrástralos al tren, uno tras otro."
    );

    public override Sprite Icon => Groups.Dice(3);
    protected override Line Story =>
        new("The train is empty. Let's fill it!", "El tren está vacío. ¡Hay que llenarlo!");

    protected override void Build(Stage stage)
    {
        (
            stage.Rules.gameType,
            stage.Rules.overrideCorrectIncorrectOptionCount,
            stage.Rules.totalCorrectOptionsInEachChallenge
        ) = (GameCategory.DragDrop, false, OrderDots.Length);
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        stage.EndsWith(Kept.LastRound);
        stage.HowToPlay = DragInOrder;
        stage.Prop(
            Drawn.Sprite("long rail", s => s.Track(0, -4, 1320)),
            new Vector2(0, Level - 1.5f),
            parent: stage.Backdrop,
            order: -9
        );
        var engine = stage.Standing(Pictures.Train, new Vector2(-4.45f, Level - 1.45f), size: 2.6f, order: -6);
        var boxes = Enumerable.Range(0, OrderDots.Length).Select(place => Wagon(stage, place)).ToArray();
        var game = stage.Controller(
            new GP_Game_370ChallengeController
            {
                boxes = boxes,
                boxNumberOpp = stage.Each(round => new BoxNumbersOpp([
                    .. round.Lesson.Right.Zip(boxes, (die, box) => Numeral(stage, round, die, box)),
                ])),
            }
        );
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage.Rounds[0].Question.Before.Signal(game.FadeInBoxes);
        stage.Ending.Before.Sound(Sounds.TrainWhistle).Play(engine, Motions.Hop);
        foreach (var round in stage.Rounds)
        {
            Offer(stage, round, boxes);
            round.Question.Before.Signal(game.FadeInBoxesNumber);
            round
                .Correct.After.Sound(Sounds.TrainWhistle)
                .Play(engine, Motions.Hop)
                .Effect(Fx.Poof, engine.Position + new Vector2(-0.6f, 2.8f))
                .Wait(0.8);
        }

        // The first round keeps only its first turn, and its script then moves the dice one by one
        // into their wagons. This must follow the loop, because Offer adds the turns and options
        // that are used here.
        var shown = stage.Rounds[0];
        shown.Turns.RemoveRange(1, shown.Turns.Count - 1);
        foreach (var (die, box) in shown.Options.Zip(boxes))
            shown.Correct.Before.Move(die.Object, box.Position, 0.5, hop: 0.6f).Wait(0.5).Sound(Sounds.Snap).Wait(0.2);
    }

    private static void Offer(Stage stage, StagedRound round, SceneObject[] boxes)
    {
        // The dice wait in mixed places: indexes 0 to 4 in the mixed order give x = -4, -2, 0, 2
        // and 4.
        var mixed = round.Mixed(OrderDots.Length);
        foreach (var (place, choice) in round.Lesson.Right.Index())
        {
            var die = stage
                .Prop(choice.Picture, new Vector2((mixed.IndexOf(choice) - 2) * 2, -2.6f), DieSize, round.Group)
                .AsOption(new GP_Game_370InteractionManager());
            round
                .Offer(die, choice, isRight: true)
                .DropsOn(boxes, boxes[place], placed: null, round.Correction(choice.Naming));
            // Pairs the drag to the die's own wagon with a drag to the next one. The modulo takes
            // the last die back to the first wagon: place 4 gives (4 + 1) % 5 = 0.
            round.Turns.Add(new Turn(Move.Drag(die, boxes[place]), Move.Drag(die, boxes[(place + 1) % boxes.Length])));
        }
    }

    private static SceneObject Numeral(Stage stage, StagedRound round, Choice die, SceneObject box)
    {
        var number = stage.Prop(Lettering.Of((int)die.Value), box.Position, parent: round.Group);
        number.Picture().Alpha = 0;
        return number;
    }

    private static SceneObject Wagon(Stage stage, int place)
    {
        var picture = Composed.Drawn(
            $"box wagon {place}",
            156,
            236,
            s => s.BoxWagon(0, 114, 116, new Ink(Hue.At(place).Color))
        );
        // Places 0 to 4 stand at x = -2.35, -0.4, 1.55, 3.5 and 5.45.
        var wagon = stage.DropZone(new Vector2(-2.35f + place * Step, Level), picture, picture.Size.Y);
        wagon.Picture().Alpha = 0;
        // The controller looks this sparkle up by name on each box and requires its emitter, so
        // SparkleBoxes depends on every wagon having one.
        Fx.Sparkle.At(wagon.Position, wagon);
        return wagon.OnShadow(-7);
    }
}
