/*
 * Stages a kitchen game in which right foods go from a shelf onto a table, and in the last round
 * the child picks one of two fruits and one of two vegetables. Adapted words the rounds, Serve
 * builds a round's foods and the hidden pictures they turn into on landing, and Build passes these
 * to the controller. The controller shows and hides the groups as the challenges change. The last
 * round depends on positions: the controller's Alternatives are indexes into Buffet, and thus into
 * that round's options.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game434;

/// <summary>
/// In the kitchen, the child fills a plate with each group of foods, and at last chooses a meal of their own.
/// </summary>
public sealed class Game434Scene() : ChallengeScene(434, Setting.Kitchen, new FoodGroups(level: 1))
{
    private const int Choosing = Game_434_ChallengeController.ChoiceChallenge;

    /// <summary>
    /// From here on the foods have a name that few children know, and the host first says what it means.
    /// </summary>
    private const int FirstWithNewWord = 3;
    private const float FoodSize = 1.5f;
    private const float ShelfLevel = 1.5f;

    private static readonly Vector2 Middle = new(0, -1.5f);
    /// <summary>
    /// Left and right half of the plate, at x = -0.9 and 0.9. In the last round the fruit goes left
    /// and the vegetable right.
    /// </summary>
    private static readonly Vector2[] Slots = [Middle + new Vector2(-0.9f, 0.3f), Middle + new Vector2(0.9f, 0.3f)];

    /// <summary>What else there is for lunch beside the fruit and the vegetable that the child chooses.</summary>
    private static readonly (Thing Food, Vector2 Place)[] Sides =
    [
        (Pictures.Rice, Middle + new Vector2(-2.4f, 0.9f)),
        (Pictures.Milk, Middle + new Vector2(2.4f, 0.9f)),
    ];

    private static readonly Sprite LaidTable = Drawn.Sprite(
        "laid table",
        s =>
        {
            s.Bold(Box(270, 110, 26, 80, 6).Paired, Paints.Timber.Dark(0.2f), 3);
            s.Bold(Polygon(-280, -120, 280, -120, 340, 130, -340, 130).Rounded(16), Paints.Mint, 8);
        }
    );

    private static readonly Ink Silver = 0xE3E8F2;

    private static readonly Sprite Dish = Drawn.Sprite(
        "dinner plate",
        s =>
        {
            s.Bold(Oval(0, 0, 190, 104), Ink.White, 8);
            s.Edge(Oval(0, -2, 166, 88), Paints.Cobalt, 4);
            s.Line("M-232 70L-222-56M-242-56L-244-22H-208L-204-56M232 70L222-56", Silver.Dark(0.4f), 14);
            s.Line("M-232 70L-222-56M-242-56L-244-22H-208L-204-56M232 70L222-56", Silver, 7);
            s.Bold(Oval(223, -36, 17, 28), Silver, 3);
        }
    );

    /// <summary>
    /// The order is fixed by the controller's Alternatives, 0, 5, 4 and 3: strawberry and banana,
    /// then pepper and broccoli. Cheese and bread, at 1 and 2, are the wrong foods. Moving an entry
    /// means changing those indexes as well.
    /// </summary>
    private static readonly Thing[] Buffet =
    [
        Pictures.Strawberry,
        Pictures.Cheese,
        Pictures.Bread,
        Pictures.Broccoli,
        Pictures.Pepper,
        Pictures.Banana,
    ];

    public override Sprite Icon => Pictures.Salad;

    protected override Line Story => new("It is time for lunch!", "¡Es la hora de almorzar!");

    protected override Round Adapted(Round round, int challenge)
    {
        if (challenge < FirstWithNewWord)
            return round;
        // Rounds 3 and 4 put the hint in front of the question, so the reminder moves up to serve
        // as the hint.
        if (challenge < Choosing)
            return round with { Question = round.Hint + round.Question, Hint = round.Reminder };
        var ask = new Line("Choose one fruit and one vegetable.", "Elige una fruta y una verdura.");
        return round with
        {
            Question = ask,
            Hint = new("Pick the ones you like best.", "Elige las que más te gusten."),
            Explanation = new("That is a healthy plate.", "Ese es un plato saludable."),
            Reminder = ask,
            Right = Choices.Of(Game_434_ChallengeController.Alternatives.Select(option => Buffet[option])),
        };
    }

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.Rules.isPromptAfterWrongAnswer = true;
        stage.HowToPlay = Patter.TapIt;
        stage.Prop(LaidTable, Middle, order: -9);
        stage.Shelf(840, new Vector2(0, ShelfLevel), order: -8);
        // One shelf group and one plate group per round, hidden at first. The controller switches
        // on the pair of the current challenge and switches off the pair before it.
        var (offered, served) = (stage.Each(_ => Group(stage)), stage.Each(_ => Group(stage)));
        var foods = stage.Each(round => Serve(stage, round, offered[round.Index], served[round.Index]));
        // The closing picture, built in advance and shown when the ending begins. It has its own
        // table, dish and shelf.
        var meal = new SceneObject("Meal").Hidden();
        stage.Prop(LaidTable, Middle, parent: meal, order: -9);
        stage.Prop(Dish, Middle, parent: meal, order: -8);
        stage.Shelf(840, new Vector2(0, ShelfLevel), parent: meal, order: -8);
        // Foods that already stand beside the plate as side dishes are left out, so that they do
        // not appear twice in the ending.
        var found = stage.Rounds.SkipLast(1).SelectMany(round => round.Lesson.Right);
        stage.Reunites(
            found.Where(food => !Sides.Any(side => side.Food.Equals(food.Value))).Select(food => food.Picture),
            ShelfLevel,
            step: 1.4f,
            size: 1.1f
        );
        // The side dishes are set twice, in the last round's plate group and in the meal, so they
        // are there both while the child chooses and at the end.
        foreach (var lunch in (SceneObject[])[served[^1], meal])
        foreach (var (food, place) in Sides)
            stage.Standing(food, place, size: 1.25f, lunch, order: -7);
        // The four endPlateFood pictures follow the order of Alternatives. Dividing the place by 2
        // sends 0 and 1 to the left slot and 2 and 3 to the right, so the two foods of a pair
        // share a slot and one of them is to be shown.
        var game = stage.Controller(
            new Game_434_ChallengeController
            {
                pepper = Sized(Pictures.Pepper),
                StrawberryBerry = Sized(Pictures.Strawberry),
                sparkle = Fx.Sparkle.Create(),
                Plate = stage.Prop(Dish, Middle, order: -8),
                endPlateFood =
                [
                    .. Game_434_ChallengeController.Alternatives.Select(
                        (option, place) => stage.Prop(Sized(Buffet[option]), Slots[place / 2], parent: meal).Hidden()
                    ),
                ],
                opp5Parent = [offered[^1], served[^1]],
                answerOptionParent = offered,
                inPlateOptionParent = served,
                oppFoodItems = foods,
            }
        );
        stage.RevealOptions = game.FadeInAnswerOption;
        stage.Every(round => round.Correct.After).Signal(game.FadeOutAnswerOption).Sound(Sounds.Munch);
        // With a fruit chosen the prompt asks for the vegetable, and the other way round below.
        // With nothing chosen neither condition holds.
        stage
            .Rounds[^1]
            .PromptsInstead(new("Now choose one vegetable.", "Ahora elige una verdura."), () => game.HasFruit);
        stage
            .Rounds[^1]
            .PromptsInstead(new("Now choose one fruit.", "Ahora elige una fruta."), () => game.HasVegetable);
        stage.Rounds[^1].Special.Speech.Say(stage.Rounds[^1].Lesson.Explanation);
        stage.Ending.Before.Show(meal);
    }

    private static Sprite Sized(Sprite food) => food.Fitted(FoodSize, FoodSize);

    private static SceneObject Group(Stage stage) => new SceneObject("Foods", stage.Play).Hidden();

    /// <returns>The pictures on the plate.</returns>
    private static SceneObject[] Serve(Stage stage, StagedRound round, SceneObject shelf, SceneObject plate)
    {
        var isChoice = round.Number == Choosing;
        // The last round takes Buffet whole and unshuffled, since the controller addresses its
        // options by index.
        var choices = isChoice ? [.. Choices.Of(Buffet)] : round.Mixed(5);
        var wiggle = new AnimationSet().OnTrigger(Game_434_ChallengeController.WiggleTrigger, Motions.Wobble);
        foreach (
            var (choice, at) in choices.Zip(Layout.Row(ShelfLevel, width: 9.6f, x: -0.3f).Places(choices.Count, 0))
        )
        {
            // Lifts the picture so that its painted bottom edge rests on the shelf. If that edge
            // lies at -0.6, the food is placed 0.6 higher.
            var picture = Sized(choice.Picture);
            var food = stage
                .Prop(picture, at - Vector2.UnitY * picture.PaintedBounds.Min.Y, parent: shelf)
                .OnShadow()
                .Unseen()
                .AsOption();
            food.Require<TransformAnimation>().speed = 12;
            food.Add(new Animator { States = wiggle });
            var option = round.Offer(food, choice, round.Lesson.Right.Any(right => right.Value == choice.Value));
            // A right food leaves the shelf for the plate, while a wrong one stays. In the last
            // round the controller sets this anew for the partner of a pick.
            option.Data.shouldStayVisible = !option.IsRight;
            // A right food here can turn wrong once its partner is picked, so it gets a correction
            // of its own. The controller's FeedbackTime reads this start time.
            if (isChoice)
                option.Data.overrideQuestionTimeOnTimeline = (
                    option.IsRight
                        ? round.Correction(new("You already have one of that kind.", "Ya tienes una de ese tipo."))
                        : option.Feedback
                ).Start;
        }

        // The foods that belong on each half of the plate. It shows the last of them unless the controller changes it.
        StagedOption[][] halves = isChoice
            ? [.. Game_434_ChallengeController.Alternatives.Select(option => round.Options[option]).Chunk(2)]
            : [.. round.Options.Where(option => option.IsRight).Chunk(1)];
        var wrong = Move.Tap(round.Options.First(option => !option.IsRight).Object);
        List<SceneObject> pictures = [];
        // The slot is both the place a food flies to and the picture that appears there on
        // landing. Both foods of a pair point to one slot, which starts with the second food's
        // picture: banana on the left, broccoli on the right. Zip stops after two halves, as there
        // are two slots.
        foreach (var (half, at) in halves.Zip(Slots))
        {
            var slot = stage.Prop(Sized(half[^1].Choice.Picture), at, parent: plate).Hidden();
            foreach (var option in half)
                option.Record.targetObjData = [new() { targetObject = slot, spriteObject = slot }];
            round.Turns.Add(new Turn(Move.Tap(half[0].Object), wrong));
            pictures.Add(slot);
        }
        return [.. pictures];
    }
}
