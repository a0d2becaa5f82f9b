/*
 * Builds the stage for a game of five rounds: insects are tapped, a piece is pulled off a sponge,
 * that piece is dropped in water, bread is tapped twice, and the tube is dragged into the shade.
 * Build makes the props first and hands them to the controller, which fades, flies and swaps them
 * by challenge number, while the steps set up here play speech, sounds and short hops. OfferTapped
 * and OfferDragged register the options and the sample turns for each round, and Feed adds an
 * extra section for the bread. The ending trades the captive ants for free ones on the hill.
 */
using Game = Tembra.Games.Challenge.Game429.Game_429ChallengeController;

namespace Tembra.Games.Challenge.Game429;

/// <summary>
/// In the meadow, the child keeps three ants in a tube for a day, sees to all their needs, and lets them go home. Nothing
/// gives shade but the tree that is asked for.
/// </summary>
public sealed class Game429Scene()
    : ChallengeScene(
        429,
        Setting.Meadow.Without("tree", "blossom tree").WithoutLookalikes([Pictures.Cloud]),
        new CaringForAnts()
    )
{
    private const float AntSize = 0.75f;
    private const double TossTime = 0.8;

    private static readonly Vector2 Tube = new(3.9f, -0.1f);
    private static readonly Vector2 Sponge = new(-1.9f, -2.6f);
    private static readonly Vector2 Plate = new(2, -2.7f);
    private static readonly Vector2 Bowl = new(-2.2f, -2.4f);
    /// <summary>
    /// Also the foot of the second tube, whose middle is at Cool + Upright, (-3.1, -0.7).
    /// </summary>
    private static readonly Vector2 Cool = new(-3.1f, -2.3f);
    private static readonly Vector2 Hot = new(1.3f, -2.9f);
    private static readonly Vector2 Hill = new(3.4f, -3.2f);

    /// <summary>From the ground to the middle of the tube.</summary>
    private static readonly Vector2 Upright = new(0, 1.6f);

    /// <summary>The ants come first.</summary>
    private static readonly Vector2[] Bugs =
    [
        new(-4.2f, -1.5f),
        new(-1, -3.1f),
        new(1.2f, -1.5f),
        new(-1.5f, -1.4f),
        new(-3.6f, -3.1f),
        new(1.8f, -3.1f),
    ];
    /// <summary>
    /// Offsets from the middle of a tube. SendIntoTube uses up one place for each ant that arrives,
    /// so there must be at least as many places as ants to catch.
    /// </summary>
    private static readonly Vector2[] AntsInTube = [new(-0.42f, -0.3f), new(0.4f, -0.75f), new(-0.25f, -1.15f)];
    /// <summary>
    /// Offsets from Hill, paired by index with the ants of the shaded tube. The pairing stops at
    /// the shorter list, so a place too few would leave a captive showing after the tube has faded.
    /// </summary>
    private static readonly Vector2[] AntsAtHome = [new(-0.1f, 1.7f), new(-1.1f, 0.6f), new(1, 0.3f)];
    /// <summary>
    /// The x of each food. The bread has to be first, because right choices are placed before wrong
    /// ones and Foods[0] also places the crumbs on the ground.
    /// </summary>
    private static readonly float[] Foods = [-1.3f, -3.9f, 1.3f];

    /// <summary>
    /// The clip takes its name from the trigger that SendIntoTube sets, so that the two cannot
    /// drift apart. The first and last keys are equal, which lets the loop close without a jump.
    /// </summary>
    private static readonly AnimationClip Crawling = new AnimationClip(Game.AntTrigger, 1.6f, ClipEnd.Loop).Move(
        "",
        (0, -0.07f, 0),
        (0.8f, 0.07f, 0.04f),
        (1.6f, -0.07f, 0)
    );
    private static readonly AnimationClip Pointing = new AnimationClip("pointing", 0.9f, ClipEnd.Loop).Move(
        "",
        (0, 0, 0),
        (0.45f, 0.3f, 0),
        (0.9f, 0, 0)
    );
    /// <summary>
    /// Shared by the wish for bread and by the tube in the shade round, so a change here shows in
    /// both.
    /// </summary>
    private static readonly AnimationClip Rocking = new AnimationClip("rocking", 1.2f, ClipEnd.Loop).Rotate(
        "",
        (0, 0),
        (0.3f, 3),
        (0.9f, -3),
        (1.2f, 0)
    );

    protected override Line Story =>
        new("Today we are going to watch some ants.", "Hoy vamos a observar unas hormigas.");
    protected override Line Farewell =>
        new("Now the ants go home. Goodbye, ants!", "Ahora las hormigas vuelven a casa. ¡Adiós, hormigas!");

    protected override void Build(Stage stage)
    {
        stage.Key.ScoreWithMistakes = 40;
        // The order must match the constants Ants = 1 to Shade = 5 in the controller, which
        // chooses its behaviour by that number.
        var (ants, tearing, water, food, shade) = (
            stage.Rounds[0],
            stage.Rounds[1],
            stage.Rounds[2],
            stage.Rounds[3],
            stage.Rounds[4]
        );
        stage.HowToPlay = Line.Empty;
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = stage.Effects.shouldAllOptionsFadeInSkip = false;
        _ = stage.Cast.Guest;

        // Two tubes stand in for one. The child drags the first, and the second waits hidden in
        // the shade until the first has arrived there.
        var (tube, captives) = TubeAt(stage, Tube);
        var (shaded, cooled) = TubeAt(stage, Cool + Upright);
        // The first tube gets its drink only when the water round is over. The shaded tube has one
        // from the start, as it first appears after that round.
        var (drink, shadedDrink) = (Drink(stage, tube).Hidden(), Drink(stage, shaded));
        // What is Unseen here is faded in by the controller, whereas what is Hidden is switched on
        // through Active. The two are not interchangeable.
        var plate = stage.DropZone(Plate, AntArt.Plate, parent: tearing.Group).Unseen();
        var whole = stage.Prop(AntArt.Whole, Sponge, parent: tearing.Group, order: -5).Unseen();
        // A wrong zone over the left of the sponge, centred at (-3.6, -2.6). In this round a drop
        // that touches no zone counts as the plate, so this zone is what lets a piece be refused
        // for not being pulled far enough. It takes no pointer, so it does not get in the way of a
        // press.
        var stillAttached = new SceneObject("On the sponge", tearing.Group)
        {
            Position = Sponge - 1.7f * Vector2.UnitX,
        };
        stillAttached.Add(new BoxCollider { Size = new(2.6f, 1.1f), TakesPointer = false });
        // The arrow has a holder of its own, so that Pointing moves it around the holder and the
        // controller can put it back by setting its local position to zero.
        var arrow = stage
            .Prop(
                AntArt.Arrow,
                default,
                parent: new SceneObject("Place of the arrow", tearing.Group) { Position = new(-0.3f, Sponge.Y) }
            )
            .Unseen();
        var bowl = stage.DropZone(Bowl, Kitchen.BowlOfWater, size: 3.2f, water.Group).Unseen();
        var wish = stage.Prop(
            Holders.Cloud.With(AntArt.Crumbs),
            Tube + new Vector2(-1.6f, 2.4f),
            size: 2.4f,
            food.Group
        );
        stage.Prop(AntArt.Thought, wish.Position + new Vector2(0.33f, -1.2f), parent: wish);
        var hill = stage.Prop(AntArt.Hill, Hill, order: -6).Hidden();

        // Several lists depend on their order. The whole sponge must lead opp2FadeSprites, because
        // the controller fades element 0 by itself, and endGameAnts is matched by index with
        // endAntsCorrectPos. The lid is at Tube + Upright, (3.9, 1.5), which is where caught ants
        // fly before they show up inside.
        var game = stage.Controller(
            new Game
            {
                secondMoutResolver = stage.Cast.Host.Mouth,
                sparkleSound = Sounds.Sparkle,
                tubeLidPos = new SceneObject("Lid", stage.Play) { Position = Tube + Upright },
                tubeAntsPos = [.. captives.Select(ant => ant.Hidden())],
                arrowWiggle = Waiting(arrow, Pointing),
                opp2Sparkle = Fx.Sparkle.At(Plate),
                opp2FadeSprites = [whole.Picture(), arrow.Picture(), plate.Picture()],
                tearingSprite = stage.Prop(AntArt.Torn, Sponge, parent: tearing.Group, order: -6).Unseen().Picture(),
                spongShadow = stage.Prop(Props.Shadow(), Plate - Vector2.UnitY * 0.65f, parent: water.Group, order: -6),
                bowl = bowl.Picture(),
                spongInWater = stage
                    .Prop(AntArt.Piece, Bowl + Vector2.UnitY * 0.4f, size: 1.1f, water.Group, order: 20)
                    .Unseen()
                    .Picture(),
                breadWiggle = Waiting(wish, Rocking),
                mainBreadCrums = stage
                    .Prop(AntArt.Crumbs, new(Foods[0], -3.65f), parent: food.Group, order: 20)
                    .Hidden(),
                correctBreadCrums = stage
                    .Prop(AntArt.Crumbs, Tube + new Vector2(0.2f, -1.4f), size: 1, tube, order: 3)
                    .Hidden(),
                tubeWiggleController = new AnimationSet(Rocking),
                opp5TubePos = new SceneObject("In the shade", stage.Play) { Position = Cool + Upright },
                tubeShadow = stage.Prop(Props.Shadow(190), Tube - Upright, order: -6),
                endTubeSprites = [shaded.Hidden().Picture(), shadedDrink.Picture()],
                endGameAnts = cooled,
                endAntsCorrectPos =
                [
                    .. AntsAtHome.Select(place =>
                        stage.Prop(Pictures.Ant, Hill + place, AntSize, hill).Animated(Crawling).Hidden()
                    ),
                ],
            }
        );

        OfferTapped(stage, ants, Bugs, size: 1.4f, Motions.Sway);

        OfferDragged(
            tearing,
            stage.Prop(AntArt.Piece, Sponge, parent: tearing.Group).Unseen(),
            [stillAttached, plate],
            plate,
            placed: null
        );
        Endings(tearing).Signal(game.Opp2FadeTorenSprite);

        // The piece starts on the plate, where TearOff left the one from the round before, so it
        // looks like the same piece.
        OfferDragged(water, stage.Prop(AntArt.Piece, Plate, parent: water.Group), [bowl], bowl, placed: null);
        water.Correct.Before.Sound(Sounds.Splash).Effect(Fx.Splash, Bowl);
        // The ants have it in their jar before it is said that they can drink from it.
        Steps
            .Together([water.Correct.Before.Wait(TossTime), water.Skip.After])
            .Move(game.spongInWater.Owner, drink.Position, TossTime, hop: 3)
            .Wait(TossTime)
            .Hide(game.spongInWater.Owner)
            .Show(drink)
            .Sound(Sounds.Drip);

        Feed(stage, food);

        // The tree belongs to no round's group, so it is still there when the ending hides the
        // group of the shade round. It stays hidden until that round is prepared, and the shade,
        // as its child, appears with it.
        var tree = stage.Standing(Greenery.LemonTree, Cool + new Vector2(1.2f, 0.4f), size: 5.6f, order: -10).Hidden();
        var cool = stage.DropZone(Cool, AntArt.Shade, size: 3.6f, tree).ReachingUp(heights: 3);
        var hot = stage.DropZone(Hot, AntArt.Sunshine, parent: shade.Group);
        stage.Prop(Pictures.Sun, new(3.4f, 3.4f), size: 2, shade.Group, order: -12).Animated(Motions.Sway);
        shade.Prepare(() => tree.Active = true);
        // The position of the tube is its middle, so the sample wrong move aims at Hot + Upright,
        // (1.3, -1.3), to set its foot in the sun. The cool zone comes first because Arrive shows
        // the object of the first target.
        OfferDragged(shade, tube, [cool, hot], cool, shaded, wrong: Hot + Upright);
        // The tube is on stage from the first round but is an option only in the last, so it must
        // not take presses from the start.
        tube.Require<Collider>().Enabled = false;

        // The hill has to come in before the ants are swapped, since the free ants are its
        // children. The wait gives the tube time to fade before they change places.
        stage
            .Ending.Before.Hide(shade.Group)
            .Hide(cool)
            .Enters(hill)
            .Signal(game.Opp5FadeTube)
            .Wait(TossTime)
            .Signal(game.SetPositionForEndGameAnts)
            .Sound(Sounds.Sparkle);
    }

    private static Steps Endings(StagedRound round) => round.Solved.After;

    /// <summary>
    /// The animator starts switched off. The controller enables it when the question has been asked
    /// and stops it again at a prompt.
    /// </summary>
    private static Animator Waiting(SceneObject thing, AnimationClip clip) =>
        thing.Add(new Animator { States = new AnimationSet(clip), Enabled = false });

    /// <summary>
    /// The ants are children of the tube and so travel with it, yet their places are given in stage
    /// coordinates: the first ant of the tube at (3.9, -0.1) is put at (3.48, -0.4).
    /// </summary>
    private static (SceneObject Tube, SceneObject[] Ants) TubeAt(Stage stage, Vector2 at)
    {
        var tube = stage.Prop(AntArt.Tube, at);
        return (
            tube,
            [
                .. AntsInTube.Select(place =>
                    stage.Prop(Pictures.Ant, at + place, AntSize, tube, order: 2).Animated(Crawling, Crawling)
                ),
            ]
        );
    }

    private static SceneObject Drink(Stage stage, SceneObject tube) =>
        stage.Prop(AntArt.Piece, tube.Position + new Vector2(0.45f, -0.25f), size: 0.65f, tube, order: 1);

    private static void OfferTapped(
        Stage stage,
        StagedRound round,
        IEnumerable<Vector2> places,
        float size,
        AnimationClip? motion
    )
    {
        // Right choices come first, so the first places belong to them. Zip stops at the shorter
        // list, so a choice without a place would be left out silently.
        foreach (var (choice, place) in round.Lesson.Right.Concat(round.Lesson.Wrong).Zip(places))
        {
            var thing = stage
                .Prop(choice.Picture.Resting(Posture.Stands), place, size, round.Group)
                .Unseen()
                .Animated(motion)
                .AsOption(new Game_429InteractionManager());
            thing.Require<TransformAnimation>().speed = 12;
            round.Offer(thing, choice, round.Lesson.Right.Contains(choice));
        }
        // One sample turn for each right option. The last option serves as the wrong tap, which
        // holds only while the lesson has a wrong choice, as those are offered last.
        round.Turns.AddRange(
            round
                .Options.Where(option => option.IsRight)
                .Select(option => new Turn(Move.Tap(option.Object), Move.Tap(round.Options[^1].Object)))
        );
    }

    private static void OfferDragged(
        StagedRound round,
        SceneObject thing,
        SceneObject[] zones,
        SceneObject right,
        SceneObject? placed,
        Vector2? wrong = null
    )
    {
        // The section that a failed try jumps back to. Its start is stored in the option's data
        // below, where AskAgain reads it.
        var again = round.Section("question again", game => game.QuestionFinished);
        again.Speech.Say(Patter.TryAgain + round.Lesson.Hint);
        // The tube begins as a plain selection and becomes draggable when the controller starts
        // the shade round. The other dragged things are draggable from the outset.
        var input = new Game_429InteractionManager
        {
            optionType = round.Number == Game.Shade ? GameCategory.OptionSelection : GameCategory.DragDrop,
        };
        var option = round.OfferDragged(thing, round.Lesson.Right[0], input);
        option.DropsOn(zones, right, placed, again);
        option.Data.overrideQuestionTimeOnTimeline = again.Start;
        round.Turns.Add(new Turn(Move.Drag(thing, right), wrong is { } at ? Move.Drag(thing, at) : null));
    }

    /// <summary>The bread takes two taps, and gives crumbs at each.</summary>
    private static void Feed(Stage stage, StagedRound round)
    {
        OfferTapped(stage, round, Foods.Select(x => new Vector2(x, -2.6f)), size: 1.9f, motion: null);
        // The same turn again, because the controller asks for two right taps on the bread.
        round.Turns.Add(round.Turns[0]);
        // Played after the first tap only: PlayFeedback jumps to the time stored for the bread
        // while a right tap is still missing. The second tap leads to the usual section for a
        // right answer.
        var more = round.Section("more crumbs", game => game.CorrectAnswerFinished);
        var another = new Line("Tap the bread for some more.", "Toca el pan para darles más.");
        more.Speech.Say(new Line("Crumbs!", "¡Migajas!") + another);
        round.StillToDo = _ => another;
        round.Right.Data.overrideQuestionTimeOnTimeline = more.Start;
        // Used in place of the normal skip when the bread has been tapped once, so it throws no
        // further crumbs.
        round.Special.Speech.Say(new Line("Those crumbs are enough for now.", "Con esas migajas basta por ahora."));
        round.Special.End = stage.Game.SkipAnimFinished;
        // Each section gets crumbs of its own, so none depends on where another has left them. The
        // wait is as long as the hop, so they vanish on reaching the tube.
        foreach (var section in (Section[])[more, round.Correct, round.Skip])
        {
            var crumbs = stage
                .Prop(AntArt.Crumbs, round.Right.Object.Position, parent: round.Group, order: 30)
                .Hidden();
            section
                .Before.Play(round.Right.Object, Motions.Squash)
                .Show(crumbs)
                .Move(crumbs, Tube, TossTime, hop: 3)
                .Wait(TossTime)
                .Hide(crumbs)
                .Sound(Sounds.Munch);
        }
    }
}
