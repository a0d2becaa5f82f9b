/*
 * Stages a sorting game in which each round has a customer, a box to drop cookies into and a green
 * button to hand it in. Build makes the button and the boxes first, because Bake needs them for
 * the moves and drop targets of the cookies it lays out. It then ties the spoken sections of each
 * round to signals of the controller. Feast adds leftover cookies after the rounds, eaten one bite
 * per tap, and its last section leads into the closing picnic.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.CookieTrays;

namespace Tembra.Games.Challenge.Game609;

/// <summary>
/// At the market, the child fills each customer's box with cookies of one shape, and eats what is left over.
/// </summary>
public sealed class Game609Scene() : ChallengeScene(609, Setting.Market.Without("stalls"), new AllOfAShape(level: 4))
{
    private const int Shapes = 6;
    private const int Cookies = 4;
    private const float Step = 1.52f;
    private const float ShapeSize = 1.2f;
    private const float CounterTop = 0.1f;
    private const float TableTop = -2.9f;
    private const float OnTray = TableTop + 0.82f;
    private static readonly Vector2 BoxPlace = new(0, CounterTop + 1.05f);
    /// <summary>
    /// Read by round.Index, both at the counter and at the picnic, so there must be at least as
    /// many customers as rounds.
    /// </summary>
    private static readonly Thing[] Customers =
    [
        Pictures.Rabbit,
        Pictures.Squirrel,
        Pictures.Hedgehog,
        Pictures.Owl,
        Pictures.Raccoon,
    ];

    private static readonly Sprite Cloth = Drawn.Sprite(
        "picnic cloth of the customers",
        s => s.Blanket(0, 0, 780, 84, Paints.Cherry)
    );

    public override Sprite Icon => Pictures.Cookie;

    protected override Line Story =>
        new("Our customers have ordered boxes of cookies!", "¡Nuestros clientes pidieron cajas de galletas!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.Prop(stage.Furniture.Table(860, 130).WithPivot(0.5f, 0.93f), new Vector2(0, CounterTop), order: -9);
        stage.Prop(stage.Furniture.Table(820, 90).WithPivot(0.5f, 0.93f), new Vector2(0, TableTop), order: -9);
        stage.Prop(stage.Furniture.Tray(780, 140), new Vector2(0, OnTray), order: -8);
        var button = SubmitButton.On(stage);
        // The boxes start hidden and are kept by round, so that the controller, Bake and the loop
        // below work on the same objects.
        var trays = stage.Each(round =>
            stage.DropZone(BoxPlace, BakeryArt.GiftBox(Hue.At(round.Number + 2)), size: 9.5f).Hidden()
        );
        var game = stage.Controller(
            new Game_609_Challenge_Controller
            {
                greenButton = button,
                fittingSound = Sounds.Drop,
                trayArray = trays,
                TargetList = stage.Each(round => Bake(stage, round, trays[round.Index], Move.Tap(button.Owner))),
                timeOfCorrectClip = stage.Each(round => round.Correct.Start),
                ovarLayePoof = stage
                    .Prop(BakeryArt.Steam, new Vector2(0, CounterTop + 2.1f))
                    .Animated(Motions.Bob)
                    .Hidden(),
                characterAnimator = stage.Rig.LipSync,
                playCrunchAudio = Sounds.Munch,
            }
        );
        stage.Keyboard = new Game_609_KeyBoardAccessibility();
        stage.HowToPlay = new Line("Drag them into the box.", "Arrástralos a la caja.") + Patter.PressGreen;

        foreach (var (round, tray) in stage.Rounds.Zip(trays))
        {
            // Hop has to be among the animations given here, because the correct section triggers
            // it by name.
            var customer = stage
                .Standing(
                    Customers[round.Index],
                    new Vector2(0, CounterTop + 1.85f),
                    size: 1.7f,
                    round.Group,
                    order: -6
                )
                .Animated(Motions.Breathe, Motions.Hop);
            var tooFew = round.Section("too few", _ => game.IncorrectAnswerFinished);
            tooFew.Speech.Say(Patter.MoreToFind);
            // The controller learns where the speech about missing cookies begins through this
            // field, so the section must exist before its start can be read.
            round.Data.challangeData.challangeAutoCompleteTime = tooFew.Start;
            // These two signals belong together: without the second, the box would stay dim after
            // the failed prompt.
            round.FailedPrompt.Before.Signal(() => game.FadeGameobject(tray), "dim the box");
            round.FailedPrompt.After.Signal(() => game.FadeIngameObject(tray), "brighten the box");
            round.Question.After.Signal(game.StoreLocalPos);
            round.Prompt.Before.Signal(game.StartPulsing);
            round
                .Correct.Before.Signal(game.ActivateTrayElements)
                .Signal(game.Celebrate)
                .Trigger(customer, Motions.Hop.Name)
                .Effect(Fx.Hearts, customer);
            round.Correct.After.Signal(game.FadeOutShapes).Wait(0.5);
        }
        Feast(stage, game);
        // The cloth hangs under an object of its own rather than the stage's play area, and stays
        // hidden until the ending shows it.
        var picnic = stage.Prop(Cloth, new Vector2(0, -4.1f), parent: new SceneObject("Picnic"), order: -9).Hidden();
        stage.Ending.Before.Show(picnic);
        stage.Reunites(round => Customers[round.Index], level: -3.3f);
        stage.Reunites(Order, level: -4.35f, size: 1.65f);
    }

    /// <summary>
    /// Lines up the right cookies of a round as iced pictures, so that each customer at the picnic
    /// has what was ordered.
    /// </summary>
    private static Sprite Order(StagedRound round) =>
        Groups.Line([
            .. round.Options.Where(option => option.IsRight).Select(option => BakeryArt.Iced(option.Choice.Picture)),
        ]);

    private static ListOfOpp Bake(Stage stage, StagedRound round, SceneObject tray, Move handIn)
    {
        // Six places over a width of 1.52 × 6 = 9.12, all at tray height.
        var places = Layout.Row(OnTray, Step * Shapes).Places(Shapes, 0);
        List<SceneObject> packed = [];
        foreach (var (choice, place) in round.Mixed(Shapes).Zip(places))
        {
            var iced = BakeryArt.Iced(choice.Picture);
            // A hidden twin waits in the box straight above the cookie's place on the tray: same
            // x, but y = 1.15 + 0.05 = 1.2. It is added before the drop rule is made, since
            // packed[^1] there has to be this cookie's twin.
            packed.Add(stage.Prop(iced, place with { Y = BoxPlace.Y + 0.05f }, ShapeSize, round.Group).Hidden());
            round
                .OfferDragged(
                    stage.Prop(iced, place, ShapeSize, round.Group).Unseen(),
                    choice,
                    new Game_609_Intraction_Manager()
                )
                .DropsOn([tray], own: tray, packed[^1], round.FailedPrompt);
        }
        // One wrong cookie serves as the mistaken move in every turn of the round. Last throws if
        // the round has no wrong option.
        var stray = Move.Drag(round.Options.Last(option => !option.IsRight).Object, tray);
        round.Turns.AddRange(
            round
                .Options.Where(option => option.IsRight)
                .Select(option => new Turn(Move.Drag(option.Object, tray), stray) { HandIn = handIn })
        );
        // Handing in comes as a turn of its own after the right cookies, so a round with three of
        // them has four turns.
        round.Turns.Add(new Turn(handIn));
        return new([.. packed]);
    }

    private static void Feast(Stage stage, Game_609_Challenge_Controller game)
    {
        // Parent of the leftover cookies, so that hiding or showing it does the same for them all.
        var plate = new SceneObject("Leftovers", stage.Play).Hidden();
        List<Game_609_EndGameChallengeEatCoockies> cookies = [];
        // Nobody has ordered these.
        var leftovers = stage.Rounds.Select(round => round.Lesson.Wrong[0].Picture);
        // Zip stops at the shorter side: with four places, only the first four rounds can give a
        // leftover, each the first wrong picture of its lesson.
        foreach (var (place, icing) in Layout.Row(CounterTop + 0.95f, width: 9).Places(Cookies, 0).Zip(leftovers))
        {
            // The cookie starts whole. The sprites below hold what follows: index 0 is the cookie
            // after one bite, index 3 the crumbs.
            var cookie = stage.Prop(BakeryArt.Bitten(icing, bites: 0), place, parent: plate).Touchable();
            cookies.Add(
                cookie.Add(
                    new Game_609_EndGameChallengeEatCoockies
                    {
                        sprites =
                        [
                            .. Enumerable.Range(1, BakeryArt.Bites).Select(bites => BakeryArt.Bitten(icing, bites)),
                        ],
                        game_609_Challenge_Controller = game,
                        Sound = null,
                    }
                )
            );
            // Four taps for each cookie, all of them the same Turn object. Its condition is
            // evaluated when asked, and holds only while the cookie is still there, the steam
            // shows and the timeline is paused.
            stage.Key.Ending.AddRange(
                Enumerable.Repeat(
                    new Turn(Move.Tap(cookie))
                    {
                        When = () =>
                            cookie.IsActive
                            && game.ovarLayePoof.Active
                            && game.timeLineControllerInstance.isTimelinePaused,
                    },
                    BakeryArt.Bites
                )
            );
        }
        var encore = stage.InvitesAfterwards(
            new("These are for you. Tap them to take a bite!", "Estas son para ti. ¡Tócalas para darles un mordisco!")
        );
        // The last box and the button are cleared away before the leftovers appear.
        // Removehandgesture(false) is undone by the call with true in the section after the
        // cookies; the two must stay paired.
        encore
            .Before.Hide(game.trayArray[^1])
            .Hide(game.greenButton.Owner)
            .Show(plate)
            .Show(game.ovarLayePoof)
            .Sound(Sounds.Ding)
            .Signal(() => game.Removehandgesture(false), "keep the hands still");
        encore.End = game.WaitForCoockiesEatChallenge;
        var fed = stage.Script.Pinned("after the cookies", Game_609_Challenge_Controller.AfterCookiesTime);
        // Eats up whatever the child has left, so the story can go on to the ending with every
        // cookie dealt with.
        fed.Before.Signal(() => cookies.ForEach(cookie => cookie.EatUp()), "eat the rest").Sound(Sounds.Munch);
        fed.Speech.Signal(() => game.Removehandgesture(true), "free the hands").Say(new("Yummy!", "¡Qué rico!"));
        fed.Then(stage.Ending);
    }
}
