/*
 * Sets up counting rounds in which fruit is dragged from a plant into a basket and handed in with
 * a green button. Build makes one set of twelve fruits, twelve places in the basket and the
 * button, and gives the controller arrays with one entry per round. The loop then offers these
 * same objects to each round and adds its cloud, prompts and turns. During play the controller
 * switches fruits and places on and off, while subclasses supply the plant and two spoken lines.
 */
namespace Tembra.Games.Sets.Baskets;

/// <summary>Fruit is picked from a plant into a basket, until there is as much as the cloud says.</summary>
public abstract class BasketScene(int number, Setting setting, Lesson lesson) : ChallengeScene(number, setting, lesson)
{
    /// <summary>The middle of the plant, on which the fruit hangs in rows of three.</summary>
    protected static readonly Vector2 Crop = new(-3.15f, 0);

    private const int Fruits = 12;
    private const float FruitSize = 1.15f;
    private const float Step = 1.32f;

    /// <summary>Between fruits in the basket, which is narrower at its top.</summary>
    private static readonly Vector2 StepInBasket = new(1.22f, 1.28f);

    private static readonly Vector2 Basket = new(2.35f, -1.55f);

    /// <summary>
    /// Keys are time, width and height: the fruit lands tall at 0.8 by 1.2, is squashed to 1.15 by
    /// 0.85 after 0.12 seconds and has its own shape again at 0.3.
    /// </summary>
    private static readonly AnimationClip Landing = new AnimationClip(
        Game_094_124_ChallengeController.Drop,
        0.3f,
        ClipEnd.Hold
    ).Stretch("", (0, 0.8f, 1.2f), (0.12f, 1.15f, 0.85f), (0.3f, 1, 1));

    public override Sprite Icon => Fruit;

    /// <summary>Its pivot is the middle of the crop.</summary>
    protected abstract Sprite Plant { get; }

    protected abstract Line PickThem { get; }
    protected abstract Line TooMany { get; }

    /// <summary>
    /// Taken from the first round, because the icon, the crop and the places are made once and
    /// shared by the rounds.
    /// </summary>
    private Thing Fruit => Rounds[0].Quantities[0].Thing;

    protected sealed override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.OwnSubjects();
        stage.NeverFadesOptions();
        stage.NeedsOneAnswer();
        (stage.Rules.gameType, stage.HowToPlay) = (GameCategory.DragDrop, PickThem + Patter.PressGreen);

        var plant = stage.Prop(Plant, Crop, order: -9).Touchable();
        // Fruit can be dropped back on the plant, but its collider must not catch the pointer
        // meant for the fruit hanging in front of it.
        plant.Require<Collider>().TakesPointer = false;
        var basket = stage.DropZone(Basket, stage.Furniture.Basket(470, 360), size: 6.1f);
        stage.Prop(stage.Furniture.Handle(300), Basket + Vector2.UnitY * 2.2f, order: -6);
        SceneObject[] fruits =
        [
            .. Grid(3, Crop, new(Step))
                .Select(at => stage.Prop(Fruit, at, FruitSize).AsOption(new Game_094_124_InteractionManager())),
        ];
        SceneObject[] places =
        [
            .. Grid(4, Basket - Vector2.UnitY * 0.05f, StepInBasket).Select(at => Place(stage, at)),
        ];
        var button = stage
            .GreenButton()
            .AsOption(
                new Game_094_124_InteractionManager
                {
                    optionType = GameCategory.OptionSelection,
                    btnUpSprite = HandInOption.Released,
                    btnDownSprite = HandInOption.Pressed,
                }
            );
        button.Tag = FocusTags.GameOptionsOS;
        // A place's picture is enabled just while the place is filled, so the button stays dim
        // over an empty basket.
        button.DimUntil(() => Array.Exists(places, place => place.Picture().Enabled));

        stage.Ending.Before.Fade(button, 0);

        var game = stage.Controller(
            new Game_094_124_ChallengeController
            {
                incorrectAns1Time = stage.Each(round =>
                    round.Correction(new("That is not enough.", "Todavía faltan.")).Start
                ),
                incorrectAns2Time = stage.Each(round => round.Correction(TooMany).Start),
                oppCorrectTime = stage.Each(round => round.Correct.Start),
                noOfObjectsToDrag = stage.Each(round => round.Lesson.Quantities[0].Count),
                basket = basket.Require<Collider>(),
                basketObjetTargets = places,
                basketObjectLines = Array.ConvertAll(
                    places,
                    place =>
                        stage
                            .Prop(stage.Furniture.Slot(), place.Position, size: StepInBasket.X - 0.04f, order: -3)
                            .Hidden()
                ),
                greenBtnPressClip = Sounds.Click,
                objBasketDropClip = Sounds.Drop,
                bgHostController = Character
                    .Wrenli.Create(
                        new SceneObject("Waving friend", stage.Play) { Position = new(4.4f, 0.66f), Scale = new(0.55f) }
                    )
                    .Owner.Add(new HostController()),
            }
        );
        foreach (var round in stage.Rounds)
        {
            var (wanted, answer) = (game.noOfObjectsToDrag[round.Index], round.Lesson.Right[0]);
            // Fruits go to the basket and places back to the plant. Both count as right, because
            // the number is judged at the button and not at the drop. Fruits come first, as
            // ShowAnswer fills the basket with options counted from 0.
            foreach (var (things, zone) in ((SceneObject[], SceneObject)[])[(fruits, basket), (places, plant)])
            foreach (var thing in things)
                round.Offer(thing, answer, isRight: true).DropsOn([zone], zone, placed: null, round.Prompt);
            round.Offer(button, answer, isRight: true);
            // One drag for each fruit wanted. The second turn also holds a tap on the button, made
            // while one fruit is in the basket; when one is wanted there is no second drag and so
            // no such tap. More than twelve wanted would overrun the fruits.
            round.Turns.AddRange(
                fruits[..wanted]
                    .Select((fruit, index) => new Turn(Move.Drag(fruit, basket), index == 1 ? Move.Tap(button) : null))
            );
            round.Turns.Add(new Turn(Move.Tap(button)));
            // With 5 wanted, handing in 6 makes this prompt apply; taking one out leaves 5, which
            // is not the refused number, and the usual prompt returns.
            round.PromptsInstead(TooMany + Patter.CarryIt, when: () => game.IsKnownTooFull);
            round.Correct.Before.Effect(Fx.Confetti, Basket);
            var cloud = stage
                .Prop(Holders.Cloud.With(wanted), new Vector2(1.5f, 3.3f), size: 2.9f, round.Group)
                .Animated(Motions.Bob);
            // The exhibits start at (1.3, 3.9), close to this cloud, so the last one has to fade
            // before the ending.
            if (round == stage.Rounds[^1])
                stage.Ending.Before.Fade(cloud, 0);
        }
        stage.Exhibits(CountedOut.Clouds(stage), new Vector2(1.3f, 3.9f), step: 1.55f);
    }

    /// <summary>
    /// The bounds give each cell the size of one step: 3 columns make 4 rows, 3.96 by 5.28 for the
    /// crop. The division is whole, so the columns must divide 12.
    /// </summary>
    private static Vector2[] Grid(int columns, Vector2 middle, Vector2 step) =>
        Layout.Grid(columns, Bounds.Around(middle, step * new Vector2(columns, Fruits / columns))).Places(Fruits, 0);

    private SceneObject Place(Stage stage, Vector2 at)
    {
        var place = stage
            .Prop(Fruit, at, FruitSize)
            .AsOption(new Game_094_124_InteractionManager { isBasketObject = true });
        place.Add(new Animator { States = new AnimationSet().While(Game_094_124_ChallengeController.Drop, Landing) });
        // Neither seen nor touched until the controller fills the place, which switches both on
        // together.
        place.Picture().Enabled = place.Require<Collider>().Enabled = false;
        return place;
    }
}
