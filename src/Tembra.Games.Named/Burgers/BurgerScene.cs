/*
 * Lays out and scripts the burger stand. Build sets the rules and props, makes burgers and friends
 * in the same order of places, and hands them to the controller. Serve then offers burgers in each
 * round, all of them as right answers. WriteEnding adds the puppy: the timeline stops after the
 * host's call, until a tap or the helper's timer sends it on to the meal, and the end of the meal
 * ends the game.
 */
using static Tembra.Games.Named.Burgers.BurgerGameChallengeController;
using static Tembra.Games.Named.Burgers.BurgerGameInteractionManager;

namespace Tembra.Games.Named.Burgers;

/// <summary>
/// Five friends wait at the burger stand, and the child gives them one burger each. A puppy gets the big one.
/// </summary>
public sealed class BurgerScene() : ChallengeScene(953, Setting.Orchard, new OneForEach())
{
    private const float Seat = -0.75f;
    /// <summary>
    /// Comes to 0.8. The eaters are placed by their mouths because Diner draws each animal about
    /// its mouth.
    /// </summary>
    private const float Mouths = Seat + 1.55f;
    private const float Tray = -3.15f;
    /// <summary>
    /// Multiplied by Places, it seats the friends at x 0, -3.96, -1.98, 1.98 and 3.96. The burgers
    /// use BurgerSpacing instead and lie at 0, -2.8, -1.4, 1.4 and 2.8.
    /// </summary>
    private const float Spacing = 1.98f;
    private const float BurgerSize = 1.3f;

    /// <summary>Closer than the friends sit, so that no burger looks as if it were already somebody's.</summary>
    private const float BurgerSpacing = 1.4f;

    private static readonly Vector2 Sign = new(0, 4.15f);

    /// <summary>From the middle. The first burger slides straight up to the first friend.</summary>
    private static readonly int[] Places = [0, -2, -1, 1, 2];

    /// <summary>Its edge stays in the mouth, however little is left of it.</summary>
    private static readonly Sprite Bitten = Pictures.Burger.Sprite.WithPivot(0.5f, 0.85f);

    private static readonly Line Late = new(
        "Wait! A hungry puppy! Tap him, and he can have the big burger.",
        "¡Espera! ¡Un perrito con hambre! Tócalo y se comerá la hamburguesa grande."
    );
    private static readonly Line Everyone = new("Yum! Now everyone has had one.", "¡Qué rico! Ya todos comieron una.");

    /// <summary>A burger that is gone in four bites, each with its crumbs.</summary>
    private static readonly AnimationClip Bites = new AnimationClip("bites", (float)EatingTime, ClipEnd.Hold)
        .Scale(
            "",
            (0, 1),
            (0.35f, 1),
            (0.45f, 0.8f),
            (0.85f, 0.8f),
            (0.95f, 0.6f),
            (1.35f, 0.6f),
            (1.45f, 0.35f),
            (1.8f, 0.35f),
            (1.9f, 0)
        )
        .Rotate("", (0, 0), (0.4f, 8), (0.9f, -8), (1.4f, 8), (2, 0))
        .Cue(0.3f, Munch)
        .Cue(1.2f, Munch);

    protected override Line Story =>
        new("Five hungry friends have come for burgers.", "Cinco amigos con hambre vinieron por hamburguesas.");

    protected override int RoundCount => OneForEach.Friends;

    protected override void Build(Stage stage)
    {
        var rules = stage.Rules;
        (rules.gameType, rules.isFirstOppTutorial) = (GameCategory.DragDrop, true);
        stage.NeedsOneAnswer();
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = stage.Effects.shouldAllOptionsFadeInSkip = false;
        stage.Key.ScoreWithMistakes = 100;
        stage.HowToPlay = new Line("Drag it up to his mouth.", "Arrástrala hasta su boca.");

        stage.Prop(StandArt.Booth, new Vector2(0, Seat), order: -20);
        stage.Prop(StandArt.Blanket, new Vector2(0, Tray), order: -15);
        var tray = stage.Prop(stage.Furniture.Tray(640, 136), new Vector2(0, Tray), order: -10);
        var sign = stage.Prop(StandArt.Sign, Sign, order: -21).Animated(Motions.Breathe);
        // An empty, hidden parent for the bitten burger. The controller gets only this object, and
        // whatever shows or moves it takes the picture along.
        var eating = new SceneObject("Eating", stage.Play).Hidden();
        stage.Prop(Bitten, Vector2.Zero, BurgerSize, eating, order: 20).Animated(Bites);
        SceneObject[] eaters = [.. Diner.Friends.Select((diner, place) => Eater(stage, diner, place))];
        SceneObject[] burgers = [.. Places.Select(place => Burger(stage, BurgerSpacing * place))];
        var game = stage.Controller(
            new BurgerGameChallengeController
            {
                eatingBurgerObj = eating,
                burgerAnim = sign.Require<Animator>(),
                Targetobjects = [.. eaters],
                isMultiTargetGame = true,
            }
        );
        // Place 0 is the only one where burger and friend have the same x, so no other burger
        // could reach its eater by sliding straight up.
        burgers[0].Require<BurgerGameInteractionManager>().interactionMode = EInteractionMode.HorizontalRestricted;
        foreach (var round in stage.Rounds)
            Serve(round, game, burgers, eaters);
        // While the first burger can only go to the bear, there is no other to be taken for it.
        foreach (var later in burgers[1..])
            stage.Rounds[1].Question.Before.Show(later.Hidden()).Play(later, Motions.PopIn);
        // The puppy will sit where the tray lies: his mouth is at y -2.63 and the tray at -3.15.
        stage.Ending.Before.Fade(tray, 0);
        WriteEnding(stage, game);
    }

    private static void Munch(SceneObject burger) => World.Find<AudioManager>()!.PlayAudioClip(Sounds.Munch);

    private static SceneObject Eater(Stage stage, Diner diner, int place)
    {
        var eater = stage.Prop(diner.Hungry, new Vector2(Spacing * Places[place], Mouths), order: -5).Touchable();
        // Burgers have to touch the eater, but the finger does not, so his collider leaves the
        // pointer to the burger that is held over him.
        eater.Require<Collider>().TakesPointer = false;
        eater.Add(new Animator { States = new AnimationSet(Motions.Breathe).While(SleepFlag, Sleep(diner)) });
        return eater;
    }

    /// <summary>
    /// A single picture nods between -4 and -1 degrees. The first and last angles are equal, so the
    /// loop starts again without a jump.
    /// </summary>
    private static AnimationClip Sleep(Diner diner) =>
        new AnimationClip("sleep", 3, ClipEnd.Loop)
            .Frames("", (0, diner.Asleep))
            .Rotate("", (0, -4), (1.5f, -1), (3, -4));

    private static SceneObject Burger(Stage stage, float x)
    {
        var burger = stage
            .Prop(Pictures.Burger, new Vector2(x, Tray), BurgerSize)
            .AsOption(new BurgerGameInteractionManager());
        burger.Require<Collider>().Enabled = false;
        return burger;
    }

    /// <summary>The first round offers only the bear's burger, and the others all that are left.</summary>
    private static void Serve(
        StagedRound round,
        BurgerGameChallengeController game,
        SceneObject[] burgers,
        SceneObject[] eaters
    )
    {
        // The id is the place in the whole array, so a burger keeps its id from round to round,
        // however many have been eaten.
        foreach (var (id, burger) in burgers.Take(round.Number == 1 ? 1 : burgers.Length).Index())
        {
            var option = round.Offer(burger, round.Lesson.Right[0], isRight: true);
            option.Data.optionId = id;
            option.Record.targetObjData = [.. eaters.Select(eater => new TargetObjData { targetObject = eater })];
        }
        // Every burger has all the eaters as targets, so this is just one right way to play the
        // round: the first burger to the bear, the second to the pig, and so on.
        round.Turns.Add(new Turn(Move.Drag(burgers[round.Index], eaters[round.Index])));
        round.Correct.Before.Sound(Sounds.Count(round.Number)).Signal(() => game.Celebrate());
    }

    private static void WriteEnding(Stage stage, BurgerGameChallengeController game)
    {
        var (meal, mouth) = (stage.Script.Section("the puppy eats"), new Vector2(0, -2.63f));
        var bigBurger = stage.Prop(Pictures.Burger, new Vector2(2.6f, Tray + 0.6f), size: 1.6f).Hidden();
        var puppy = stage.Prop(Diner.Puppy.Hungry, mouth, order: 25).Touchable().Hidden();
        var chewing = new AnimationClip("chew", 0.5f, ClipEnd.Loop).Stretch(
            "",
            (0, 1, 1),
            (0.25f, 1.06f, 0.95f),
            (0.5f, 1, 1)
        );
        // The helper raises the eating flag when it reacts. The meal below lowers it again before
        // it raises the sleeping flag.
        var states = new AnimationSet(Motions.Sway)
            .While(HelperOptionInteraction.EatFlag, chewing)
            .While(SleepFlag, Sleep(Diner.Puppy));
        var animator = puppy.Add(new Animator { States = states });
        // Small enough to sit on the blanket, clear of the friends' feet.
        puppy.Scale = new Vector2(0.8f);
        puppy.Sounding(Sounds.Giggle);
        // The helper jumps to this time both on a tap and when its wait runs out, so the meal's
        // section must exist before the helper is made.
        var helper = puppy.Add(new HelperOptionInteraction { reactionTime = meal.Start });

        stage.Ending.Speech.Say(Patter.WellDone(0)).Effect(Fx.Poof, mouth, 1.5f).Show(puppy).Show(bigBurger);
        stage.Ending.After.Say(Late).Signal(helper.StartTimer);
        // Without this pause the timeline would run on and leave the child no time to tap.
        stage.Ending.End = game.PauseTimeline;
        // The tap counts as the next move only once the puppy is on show and the timeline has
        // stopped.
        stage.Key.Ending.Add(
            new Turn(Move.Tap(puppy)) { When = () => puppy.Active && game.timeLineControllerInstance.isTimelinePaused }
        );
        // The puppy has order 25, so 26 brings the burger in front of him. The burger needs
        // ServingTime to reach him, so the bites wait just as long. It is hidden 0.1 s before the
        // eating time is over.
        meal.Before.Signal(() => bigBurger.Picture().Order = 26, "hand the burger down")
            .Move(bigBurger, mouth - new Vector2(0, 0.4f), ServingTime, hop: 0.5f)
            .Wait(ServingTime)
            .Play(bigBurger, Bites)
            .Wait(EatingTime - 0.1)
            .Hide(bigBurger)
            .Effect(Fx.Hearts, mouth)
            .Signal(() => animator.SetBool(HelperOptionInteraction.EatFlag, false), "stop chewing")
            .Signal(() => animator.SetBool(SleepFlag, true), "fall asleep");
        meal.Speech.Say(Everyone + Patter.Farewell(0));
        meal.End = () => stage.Director!.EndGameAnimFinished();
    }
}
