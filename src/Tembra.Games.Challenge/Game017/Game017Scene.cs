/*
 * Builds the belt, the foods and the tray, and ties two controllers to the script's sections. The
 * intro starts the belt; a tap goes to SubmitAnswer, which leads to the food's feedback section.
 * The end of that section reports to the challenge controller, and its After signal tells the food
 * controller to restart the belt or, with a full tray, to go to the lunch section. From there
 * FoodFinish jumps on to the closing. Foods, menu entries and options share one order, and the
 * code finds one from another by number.
 */
using static Tembra.Games.Challenge.Game017.Game_017_FoodController;

namespace Tembra.Games.Challenge.Game017;

/// <summary>
/// In the kitchen, foods ride by on a belt, and the child fills a lunch tray with the five that are good for every day.
/// </summary>
public sealed class Game017Scene() : ChallengeScene(17, Setting.Kitchen.Cleared, new Health(level: 2))
{
    private const float FoodSize = 1.5f;
    private const float BeltLevel = 1.9f;
    /// <summary>
    /// At this speed a food covers 4 units between two runs of populateObject, which come 2 seconds
    /// apart.
    /// </summary>
    private const float BeltSpeed = 2;

    /// <summary>By then the first food is in view.</summary>
    private const double EntryTime = 2.4;

    /// <summary>How far the belt's near edge hides the feet of the food.</summary>
    private const float OnBelt = 0.04f;

    /// <summary>A food nearer than this to the middle stays in view long enough to be tapped.</summary>
    private const float WellInView = 5.5f;

    private static readonly Vector2 Tray = new(0, -2.1f);
    private static readonly Line Treat = new(
        "That is a treat, but not for every day.",
        "Eso se come solo de vez en cuando."
    );

    /// <summary>In the order of the menu.</summary>
    private static (Sprite Picture, Line Fact)[] Foods =>
        [
            (
                Pictures.Salad,
                new(
                    "Salad is full of vegetables that help us grow.",
                    "La ensalada tiene verduras que nos ayudan a crecer."
                )
            ),
            (Pictures.Doughnut, new("A doughnut has a lot of sugar.", "La dona tiene mucha azúcar.")),
            (Pictures.Apple, new("An apple is a healthy snack.", "La manzana es un refrigerio saludable.")),
            (Pictures.IceCream, new("Ice cream has a lot of sugar.", "El helado tiene mucha azúcar.")),
            (Pictures.Fries, new("Fries have a lot of salt and oil.", "Las papas fritas tienen mucha sal y aceite.")),
            (
                Kitchen.GlassOfWater,
                new("Our bodies need water every day.", "Nuestro cuerpo necesita agua todos los días.")
            ),
            (
                Canteen.Chicken,
                new("Chicken helps our muscles grow strong.", "El pollo ayuda a tener músculos fuertes.")
            ),
            (Pictures.Banana, new("A banana gives us energy to play.", "El plátano nos da energía para jugar.")),
        ];

    public override Sprite Icon => Pictures.Salad;

    protected override Line Story => new("Here comes our lunch, rolling along!", "¡Aquí viene el almuerzo!");

    /// <summary>
    /// All the foods are options of one question, which stays open until the tray is full.
    /// </summary>
    protected override int RoundCount => 1;

    protected override void Build(Stage stage)
    {
        var round = stage.Rounds[0];
        var flow = stage.Controller(new Game_17ChallengeController());
        (stage.Director, stage.Keyboard) = (new Game_017GameController { gameData = stage.Rules }, new BeltKeyboard());
        stage.OwnSubjects();
        stage.Prop(Canteen.Belt, new Vector2(0, BeltLevel), order: -6).Add(new ConveyorBeltGearHandler());
        for (int x = -7; x <= 7; x += 2)
            stage.Prop(WorkshopArt.Gear, new Vector2(x, BeltLevel - 0.35f), order: -5).Add(new ConveyorBeltGear());
        stage.Prop(Canteen.Table, Tray, order: -5);
        stage.Prop(stage.Furniture.Tray(810, 190), Tray, order: -4);
        // It is made before the food controller, which needs its start time as endAnimTime.
        var closing = stage.Script.Section("closing");
        closing.End = GameController.CallOnEndAnimStartDelegate;
        // The controller gets these twice: as a list that shrinks with every served food, and as
        // an array that stays whole, so that a food can still be found by its number.
        SceneObject[] foods = [.. Foods.Select((food, number) => Food(stage, food.Picture, number))];
        var game = stage.Rig.Root.Add(
            new Game_017_FoodController
            {
                foodItems = [.. foods],
                myFoodObjects = foods,
                trayPositions =
                [
                    .. Layout
                        .Row(Tray.Y, width: 9)
                        .Places(5, 0)
                        .Select(place => stage.Prop(stage.Furniture.Slot(), place, size: 1.7f, order: -3)),
                ],
                endAnimTime = closing.Start,
                conveyotStart = new SceneObject("Belt start", stage.Play) { Position = foods[0].Position },
                conveyorEnd = new SceneObject("Belt end", stage.Play),
                optionsSounds = stage.Rig.Sfx,
                correctAudio = Sounds.Right,
                inCorrectAudio = Sounds.Wrong,
                transitAudio = Sounds.Whoosh,
            }
        );
        // Counted from 0 with updatePercentage, five healthy foods bring 100 points, and one tap
        // on each of the three treats takes 60 away, which leaves 40.
        stage.Key.ScoreWithMistakes = 40;
        stage.EndsWith(Kept.Answers);
        stage.Rules.isPromptAfterWrongAnswer = true;
        stage.Intro.End = flow.IntroFinished;
        // The belt has to run before foods are spawned, because populateObject puts nothing on a
        // belt that stands still. Taps count only from IntroFinished on, at the end of this
        // section.
        stage.Intro.Before.Signal(game.StartConveyor).Signal(game.SpawnObject).Sound(Sounds.Motor).Wait(EntryTime);
        Steps
            .Together([round.Question.Speech, round.Prompt.Speech])
            .Clear()
            .Say(new Line("Tap what is good to have every day.", "Toca lo que es bueno para todos los días."));
        // JumpToEndGame goes to this fixed time, so the section must be pinned there.
        var lunch = stage.Script.Pinned("the tray is full", EndGameTime);
        lunch.Speech.Say(new Line("What a healthy lunch!", "¡Qué almuerzo tan saludable!"));
        lunch.End = game.FoodFinish;
        foreach (var slot in game.trayPositions)
            lunch.Before.Fade(slot, 0);
        // CheckAnswer_OptionSelection looks up option myChallengeId - 1, so the foods have to be
        // offered in the order of the menu.
        foreach (var (number, food) in foods.Index())
            Offer(round, game, flow, number, lunch);
    }

    /// <summary>
    /// The foods line up out of the way, from x -10 for the first to -24 for the eighth. The
    /// controller gives each a new x when it puts it on the belt, but keeps the height set here.
    /// </summary>
    private static SceneObject Food(Stage stage, Sprite picture, int number)
    {
        var food = stage.Prop(picture, new Vector2(-10 - 2 * number, BeltLevel), FoodSize, order: 5);
        stage
            .Prop(Marks.Star(new Vector2(FoodSize)), food.Position, parent: food, order: 6)
            .Named(nameof(OptionPart.Mark))
            .Hidden();
        // SubmitAnswer finds the food in the menu by this name, so the two must match exactly.
        food.Name = Menu[number].Name;
        // Sets the painted bottom, not the pivot, on the belt. A picture whose paint reaches down
        // to -0.6 rises by 0.56, and its feet end 0.04 below the belt level.
        food.Position -= Vector2.UnitY * (food.Picture().Sprite!.PaintedBounds.Min.Y + OnBelt);
        return food.Add(new Game_017TranslateObject { myChallengeId = number + 1, speed = BeltSpeed }).Owner;
    }

    private static void Offer(
        StagedRound round,
        Game_017_FoodController game,
        Game_17ChallengeController flow,
        int number,
        Section lunch
    )
    {
        var (food, (picture, fact), isHealthy) = (
            game.myFoodObjects[number],
            Foods[number],
            Menu[number].Slot is not null
        );
        // A food that is partly in view can be tapped already. The tap itself is silent because
        // SubmitAnswer plays the right or wrong sound.
        food.OnTap(
            () => game.SubmitAnswer(food),
            when: () => food.Require<Collider>().Enabled && Screen.Bounds.Overlaps(food.Picture().Bounds)
        ).Sound = null;
        var feedback = round.Section(
            food.Name,
            _ => isHealthy ? flow.CorrectAnswerFinished : flow.IncorrectAnswerFinished
        );
        feedback.Speech.Say(isHealthy ? Patter.Praise(number) + fact : fact + Treat);
        feedback.After.Signal(isHealthy ? game.CorrectAnswerFinished : game.AfterWrongAnswer, "start the belt");
        // This is the time that CheckAnswer_OptionSelection jumps to when the food has been
        // answered.
        round.Offer(food, new Choice(food.Name, picture, fact), isHealthy).Data.interactionTimeOnTimeline =
            feedback.Start;
        if (!isHealthy)
            return;
        // Each healthy food adds its hop to the same section, so they hop in menu order, 0.2
        // seconds apart, with the counts 1, 3, 6, 7 and 8.
        lunch.Before.Play(food, Motions.Hop).Sound(Sounds.Count(number + 1)).Wait(0.2);
        // Only the salad's turn also has a move on the doughnuts, and it waits until both are well
        // in view. When they ride 6 apart, that is while the salad is between 0.5 and 5.5. For
        // other foods the second check just repeats the first.
        var treat = number == 0 ? game.myFoodObjects[1] : null;
        round.Turns.Add(
            new Turn(Move.Tap(food), treat is null ? null : Move.Tap(treat))
            {
                When = () =>
                    game is { QuestionFinished: true, conveyorBeltON: true }
                    && flow.promptCheck
                    && IsWellInView(food)
                    && IsWellInView(treat ?? food),
                IsMade = () => food.Require<Game_017TranslateObject>().imDone,
            }
        );
    }

    private static bool IsWellInView(SceneObject food) => Math.Abs(food.Position.X) < WellInView;

    /// <summary>The focus passes over the foods that are out of sight.</summary>
    private sealed class BeltKeyboard : StageKeyboard
    {
        /// <summary>
        /// Stricter than a tap with the pointer: the whole picture must be on the screen before the
        /// focus stops at it.
        /// </summary>
        protected override bool SkipsGameOption(SceneObject obj) =>
            base.SkipsGameOption(obj) || !obj.Require<Game_017TranslateObject>().IsInView;
    }
}
