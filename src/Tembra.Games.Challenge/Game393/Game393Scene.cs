/*
 * Sets up a pizza game with five recipes and a free-play ending, and hands its objects and
 * timeline moments to Game_393_challengeController, which runs the play. Adapted turns each recipe
 * into a counting question. Build makes the Pizzeria, has Dress prepare each round's recipe card,
 * oven digits and finished pizza, and then has WriteRound add the prompts and turns. Dress must
 * come first, since WriteRound reads the answer that it offers. Ovens, mouths, displays and baking
 * sections share one index, and Recipes holds places in Pizzeria.Ingredients.
 */
using static Tembra.Games.Challenge.Game393.Game_393_InteractionManager;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game393;

/// <summary>
/// In the kitchen, the child follows a picture recipe, counts the toppings, and bakes the pizza in the oven with that
/// number.
/// </summary>
public sealed class Game393Scene()
    : ChallengeScene(
        393,
        Setting.Kitchen.Without("shelf", "bread box", "window", "pot"),
        new FindTheGroup(level: 3, Pictures.Tomato)
    )
{
    private static readonly Vector2 RecipePlace = new(-4.5f, 2.05f);

    /// <summary>By round: the ingredients, as places among the pizzeria's.</summary>
    private static readonly int[][] Recipes =
    [
        [0, 3],
        [1, 3, 5],
        [0, 2, 4, 6],
        [0, 1, 2, 3, 5],
        [1, 2, 3, 4, 5, 6],
    ];
    private static readonly Line FollowRecipe = new(
        "Put the toppings from the recipe on the pizza.",
        "Pon en la pizza los ingredientes de la receta."
    );
    private static readonly Line WhatIsMissing = new(
        "Look at the recipe. What is still missing?",
        "Mira la receta. ¿Qué falta todavía?"
    );
    private static readonly Line Bake = new(
        "Count the toppings. Drag the pizza to the oven with that number.",
        "Cuenta los ingredientes. Arrastra la pizza al horno que tiene ese número."
    );

    public override Sprite Icon => Pictures.Pizza;

    protected override Character Host => Character.Qaro;

    protected override Line Story => new("It is pizza day!", "¡Hoy es día de pizza!");

    /// <summary>
    /// Here challenge counts from 1 and Recipes from 0, hence the subtraction, while Dress and
    /// WriteRound use round.Index as it is. A recipe may not be empty, because Aggregate has no
    /// seed and would throw.
    /// </summary>
    protected override Round Adapted(Round round, int challenge)
    {
        var count = Recipes[challenge - 1].Length;
        // The wrong numbers are count + 1 and, in even challenges, count + 2, or in odd ones count
        // - 1. Challenge 1 sets 2 against 3 and 1, and challenge 2 sets 3 against 4 and 5, so the
        // right number is not in the middle each time.
        return round with
        {
            Question = FollowRecipe,
            Hint = Recipe(challenge - 1).Select(Named).Aggregate((list, name) => list + name),
            Explanation = Says(
                $"This pizza has {English(count)} toppings.",
                $"Esta pizza tiene {Spanish(count)} ingredientes."
            ),
            Reminder = Bake,
            Right = [Choices.Numeral(count)],
            Wrong = [Choices.Numeral(count + 1), Choices.Numeral(challenge % 2 == 0 ? count + 2 : count - 1)],
        };
    }

    protected override void Build(Stage stage)
    {
        stage.NeverFadesOptions();
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = Line.Empty;
        var kitchen = new Pizzeria(stage);
        // Both lie at the same spot: pizza serves the rounds, and crust waits hidden for free
        // play. Each holds the seven ingredients as hidden children, which the controller shows as
        // toppings land.
        var (pizza, crust) = (kitchen.TopView(), kitchen.TopView().Hidden());
        // The collider is for the touch test in DropTopping, and it leaves the pointer to the
        // things that can be dragged.
        pizza.Add(new CircleCollider { Radius = 1.3f, TakesPointer = false });
        crust
            .AsOption(new Game_393_InteractionManager { objIntType = InteractionType.EndGamePizza })
            .Require<SortingGroup>()
            .Order = 5;
        var (demo, freePlay, reminder) = (
            stage.Script.Section("demonstration"),
            stage.Script.Section("own pizza"),
            stage.Script.Section("prompt for the own pizza")
        );
        // One section per oven, in the order of the mouths, because BakeCrust picks its start time
        // by the oven's index.
        Section[] baking = [.. kitchen.Mouths.Select(mouth => WriteBaking(stage, mouth))];

        // The controller reads pizzaData by challenge and the oven arrays by oven. The pizzas in
        // endGamePizza are built from the full ingredient list, in the same order as the crust,
        // because the controller pairs their children one by one to copy which toppings are shown.
        var game = stage.Controller(
            new Game_393_challengeController
            {
                pizzaData = stage.Each(round => Dress(stage, round, kitchen, pizza)),
                topViewPizza = pizza,
                avatar = stage.Cast.AvatarFront,
                sparklePizza = Fx
                    .Sparkle.CreateHidden(new SceneObject("Place of the pizza") { Position = Pizzeria.PizzaPlace })
                    .Owner,
                endGamePizzaCrust = crust,
                toppings = kitchen.Toppings,
                ovenDigits = kitchen.Displays,
                ovens = kitchen.OvenBodies,
                ovenMouths = kitchen.Mouths,
                endGameToppings = [.. crust.Children],
                endGamePizza = [.. kitchen.Mouths.Select((_, oven) => kitchen.InOven(oven, Pizzeria.Ingredients))],
                pickToppings = Sounds.PickUp,
                changePizza = Sounds.Magic,
                endGamePromptTime = reminder.Start,
                correctEndGameTime = [.. baking.Select(section => section.Start)],
            }
        );
        stage.Intro.End = () => game.OnIntroFinishJumpToTime(demo.Start);
        demo.Speech.Say(Patter.WatchMe).Demonstrate(Move.Drag(kitchen.Toppings[0], pizza)).Wait(0.6);
        demo.End = game.IntroFinished;
        foreach (var round in stage.Rounds)
            WriteRound(round, game, kitchen);

        kitchen.Serve(stage.Each(round => Recipe(round.Index)));
        stage.Ending.Before.Hide(crust);
        stage.Encore = freePlay;
        // The order matters: the signal sets isEndGame and hides the round's pizza, the digits and
        // the toppings on the crust, so the crust is bare when it is shown.
        freePlay.Before.Hide(stage.Rounds[^1].Group).Signal(game.OnEndGameOffOvenDigits).Show(crust);
        // Both sections call ResetVariablesEndGame after the words, so toppings can be dragged and
        // an answer is awaited after the first prompt and after a reminder alike.
        Steps
            .Together([freePlay.Speech, reminder.Speech])
            .Say(
                new(
                    "Now make your own pizza, and put it in any oven!",
                    "¡Ahora haz tu propia pizza y ponla en el horno que quieras!"
                )
            )
            .Signal(game.ResetVariablesEndGame);
        // The pause holds the timeline while the child builds, until BakeCrust jumps to a baking
        // section.
        freePlay.End = reminder.End = game.PauseTimeline;
        // Free play accepts any choice, so this is just one example: four toppings, then the crust
        // into the middle oven.
        Move[] ownPizza =
        [
            .. ((int[])[0, 1, 3, 5]).Select(place => Move.Drag(kitchen.Toppings[place], crust)),
            Move.Drag(crust, kitchen.Mouths[1]),
        ];
        foreach (var move in ownPizza)
            stage.Key.Ending.Add(new Turn(move) { When = () => game.isEndGame && game.canStartWaitForAnswer });
    }

    private static Thing[] Recipe(int round) => Array.ConvertAll(Recipes[round], place => Pizzeria.Ingredients[place]);

    /// <summary>
    /// BakeCrust jumps here just as the crust sets off for the mouth, so a wait comes before the
    /// bell and the smoke. The ending follows.
    /// </summary>
    private static Section WriteBaking(Stage stage, SceneObject mouth)
    {
        var section = stage.Script.Section("baking");
        Smoke(section.Speech.Wait(0.6), mouth).Say(new("That smells delicious!", "¡Qué bien huele!"));
        section.Then(stage.Ending);
        return section;
    }

    private static Steps Smoke(Steps steps, SceneObject mouth) =>
        steps.Sound(Sounds.Bell).Effect(Fx.Poof, mouth.Position + new Vector2(0.75f, 2.9f));

    private static PizzaData Dress(Stage stage, StagedRound round, Pizzeria kitchen, SceneObject pizza)
    {
        // The place of the right number among the mixed ones is the oven's index. It decides the
        // drop target, the baked pizza and the smoke, so that all of them agree with the digits
        // shown.
        var (recipe, numbers) = (Recipe(round.Index), round.Mixed(Pizzeria.Ovens));
        var oven = numbers.IndexOf(round.Lesson.Right[0]);
        var card = stage.Prop(Cards.Blank(Hue.Red, 210, 264), RecipePlace, parent: round.Group, order: -2);
        stage.Prop(Groups.Dot(Hue.Blue), RecipePlace + Vector2.UnitY * 1.55f, size: 0.35f, card);
        foreach (var (place, thing) in recipe.Index())
        {
            // Pictures stand two to a row, with the rows centred on the card. Five toppings make
            // three rows: places 0 and 1 get row 1, places 2 and 3 get row 0, and place 4 gets row
            // -1. The integer divisions are intended.
            var row = (recipe.Length + 1) / 2 / 2f - 0.5f - place / 2;
            var picture = stage.Prop(
                thing,
                RecipePlace + new Vector2(place % 2 - 0.5f, 0.88f * row),
                size: 0.85f,
                card
            );
            round.Question.Speech.Play(picture, Motions.Hop).Say(Named(thing));
        }
        var (finished, baked) = (kitchen.Finished(recipe, round.Group), kitchen.InOven(oven, recipe));
        finished.AsOption(new Game_393_InteractionManager { objIntType = InteractionType.FinalPizza });
        round
            .Offer(finished, round.Lesson.Right[0], isRight: true)
            .DropsOn(kitchen.Mouths, kitchen.Mouths[oven], baked, round.Correction(Patter.TryAgain));
        Smoke(round.Correct.After, kitchen.Mouths[oven]).Wait(0.6);
        // The parts are looked up by English name, which Pizzeria gives to every piece, and their
        // number must equal the finished pizza's children, as the controller compares its count
        // with those.
        return new PizzaData(
            Array.ConvertAll(recipe, thing => pizza.Part(thing.English.Name)),
            [.. numbers.Select((number, place) => kitchen.Digit(place, (int)number.Value))],
            finished,
            [.. baked.Children]
        );
    }

    private static void WriteRound(StagedRound round, Game_393_challengeController game, Pizzeria kitchen)
    {
        var forOven = round.Section("prompt for the oven", flow => flow.PromptFinished);
        forOven.Speech.Say(Bake);
        // When the recipe is complete, the controller turns canDragToppings off and plays the
        // prompt again, and this branch then leads to the oven task instead.
        round.Prompt.Before.GoTo(forOven, when: () => !game.canDragToppings);
        round.PromptsInstead(WhatIsMissing, when: () => game.HasSomeToppings);
        round.FailedPrompt.Speech.Clear().Say(new("That one is not in the recipe.", "Eso no está en la receta."));

        round.Skip.Before.Signal(game.ShowBakedPizza);
        round.ShowsOwnAnswer = true;

        var (wanted, finished) = (Recipes[round.Index], round.Right);
        // The first topping outside the recipe serves as the wrong move: 1 for [0, 3], and 0 for
        // [1, 3, 5]. First throws if nothing is left, so a recipe must leave out at least one
        // ingredient.
        var stray = Enumerable.Range(0, kitchen.Toppings.Length).Except(wanted).First();
        foreach (var place in wanted)
            round.Turns.Add(
                new Turn(OntoPizza(place), round.Number % 2 == 0 ? OntoPizza(stray) : null)
                {
                    WrongIsRecorded = false,
                    When = () => game.canDragToppings && game is IGameCourse { AwaitsAnswer: true },
                }
            );
        var ovens = finished.Record.targetObjData;
        // This turn waits for the collider, which ShowFinishedPizza enables only after the
        // sparkle.
        round.Turns.Add(
            new Turn(
                Move.Drag(finished.Object, ovens[0].targetObject!),
                Move.Drag(finished.Object, ovens[1].targetObject!)
            )
            {
                When = () => finished.Object.Require<Collider>().Enabled && game is IGameCourse { AwaitsAnswer: true },
            }
        );

        Move OntoPizza(int place) => Move.Drag(kitchen.Toppings[place], Pizzeria.PizzaPlace);
    }
}
