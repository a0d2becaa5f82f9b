/*
 * Builds the props and animators that a `LetterNetController` drives, and ties its methods to the
 * timeline. `LetterNet` comes first and its result goes to the game, which is then passed to
 * `Direct`, or to `DirectQuestionsAndSkips` if the scene handles right answers itself. The names
 * of clips and triggers here must match the strings that the controller and the puffer fish script
 * set. The puffer fish stands apart from all this and can be added to any stage.
 */
namespace Tembra.Games.Sets.Underwater;

/// <summary>Puts the letter machine, the net, the jellyfish and the puffer fish on a stage.</summary>
public static class UnderwaterStaging
{
    private const float LetterSize = 2.1f;
    private const float CaughtSize = 0.95f;

    private static readonly Vector2 Handle = new(-5.175f, -3.675f);
    private static readonly Vector2 Grass = new(0.2f, -3.6f);
    private static readonly Vector2 RamPoint = new(3.3f, -2.9f);
    /// <summary>
    /// Measured from the net's handle. The last place is also the opening to which letters fly, so
    /// a change to it moves the end of the flight too.
    /// </summary>
    private static readonly Vector2[] PlacesInNet =
    [
        new(1.12f, 0.92f),
        new(1.88f, 0.92f),
        new(0.78f, 1.52f),
        new(2.22f, 1.52f),
        new(1.5f, 1.42f),
    ];

    private static readonly AnimationSet Letter = new AnimationSet(Motions.Sway)
        .With(Motions.PopIn)
        .OnTrigger("Wiggle", Motions.Wobble);
    /// <summary>
    /// Each key is a time, then x and y: after 1.8 seconds the jellyfish is 5 units higher, and it
    /// holds there until another clip plays.
    /// </summary>
    private static readonly AnimationClip Leave = new AnimationClip("Leave", 1.8f, ClipEnd.Hold).Move(
        "",
        (0, 0, 0),
        (1.8f, 0.8f, 5)
    );
    /// <summary>
    /// Starts 1.2 above the jellyfish's place and sinks into it.
    /// </summary>
    private static readonly AnimationClip Swim = new AnimationClip("Swim", 0.7f).Move("", (0, 0, 1.2f), (0.7f, 0, 0));
    private static readonly AnimationClip NetUp = new AnimationClip("NetUp", 0.5f, ClipEnd.Hold).Rotate(
        "",
        (0, 0),
        (0.5f, 20)
    );
    /// <summary>
    /// Pulls the ram back for 0.28 seconds, then thrusts it out to the left by 0.42. The controller
    /// sends the letter off 0.4 seconds after the trigger, so the two times must stay close
    /// together or the letter flies before it is hit.
    /// </summary>
    private static readonly AnimationClip Ramm = new AnimationClip("Ramm", 0.9f).Move(
        "ram",
        (0, 0, 0),
        (0.28f, 0.2f, 0),
        (0.42f, -0.8f, 0),
        (0.9f, 0, 0)
    );
    /// <summary>
    /// The fish swells to 1.4 times its size by 0.3 seconds, and sets off at 0.4 while it is still
    /// shrinking. It holds 16 units to the left, until "Idle" brings it back.
    /// </summary>
    private static readonly AnimationClip Dash = new AnimationClip("Run", 1.6f, ClipEnd.Hold)
        .Scale("", (0, 1), (0.3f, 1.4f), (0.8f, 1))
        .Move("", (0, 0, 0), (0.4f, 0, 0), (1.6f, -16, 1.5f));

    /// <summary>Offers the letters, each held by a jellyfish, and builds all that catches them.</summary>
    public static LetterNet LetterNet(this Stage stage, int letters = 3)
    {
        // Has to come before the rest, which reads the options of each round and their places.
        stage.Options(
            new()
            {
                Count = letters,
                On = Holders.Bubble,
                Size = new(LetterSize),
                Layout = Layout.Arc(y: 0.9f, rise: 0.4f, width: 9.6f),
                FreshEachRound = true,
            }
        );
        // Made before the caught letters and the opening, which are its children and so turn with
        // it when it is raised.
        var net = stage.Prop(SeaArt.Net, Handle, parent: stage.Backdrop, order: 6);
        stage.TakesAnswers(net);
        // Two tufts in one place, so that the grass only thins out where the front one fades.
        stage.Prop(SeaArt.SeaGrass, Grass, parent: stage.Backdrop, order: -10);
        var grass = stage.Prop(SeaArt.SeaGrass, Grass, parent: stage.Backdrop, order: -9);
        // Each list has one entry per round, in the order of the rounds, because the controller
        // looks them up by challenge number. The places in the net repeat after five rounds: index
        // 5 gets the place of index 0. The letter that is rammed is a single object for all
        // rounds, and starts with the picture of the first.
        return new()
        {
            alphabetAnim = stage.Each(round => new AlphabetAniHolder(
                [.. round.Options.Select(Wiggling)],
                [.. round.Options.Select(option => Jellyfish(stage, round, option))]
            )),
            bubbles = stage.Each(round => Bubbles(round.Right.Home, round.Group)),
            rammedLetter = stage.Prop(stage.Rounds[0].Answer, RamPoint, order: 20).Hidden(),
            rammedLetterDestination = stage.Each(round =>
                stage
                    .Prop(
                        round.Answer,
                        Handle + PlacesInNet[round.Index % PlacesInNet.Length],
                        CaughtSize,
                        net,
                        order: 5
                    )
                    .Hidden()
            ),
            opening = new SceneObject("Opening", net) { LocalPosition = PlacesInNet[^1] },
            hitSound = Sounds.Boing,
            middleGrass = grass.Animated(Motions.Sway).Picture(),
            drPlimo = net.Add(new Animator { States = new AnimationSet().With(NetUp).OnTrigger("Idle", null) }),
            avatarMachine = Machine(stage),
        };
    }

    /// <summary>Raises the signals of a game that was given the <see cref="LetterNet"/>.</summary>
    public static void Direct(this Stage stage, LetterNetController game)
    {
        stage.DirectQuestionsAndSkips(game);
        // Only clears the view and leaves time. The game itself has to call `CatchLetter` for a
        // right answer, and the wait of 2.6 seconds keeps the timeline from going on before the
        // net is down.
        stage
            .Every(round => round.Correct.Before)
            .Signal(game.JellyFishLeave)
            .Signal(game.FadeOutMiddleGrass)
            .Wait(LetterNetController.JourneyTime);
        stage.Ending.Before.Signal(game.FadeInMIddleGrass);
    }

    /// <summary>For a game whose right answers the scene directs itself.</summary>
    public static void DirectQuestionsAndSkips(this Stage stage, LetterNetController game)
    {
        var rammed = game.net.rammedLetter;
        // The rounds share one rammed letter, so each has to hide it and give it its own picture.
        foreach (var round in stage.Rounds)
            round.Prepare(() => (rammed.Active, rammed.Picture().Sprite) = (false, round.Answer));
        stage.Intro.Before.Signal(game.AvatarMachinePropellar);
        stage
            .Every(round => round.Question.Before)
            .Signal(game.AvatarMachineIdle)
            .Signal(game.JellyFishSwim)
            .Signal(game.ActivateLetterWiggle)
            .Signal(game.FadeInMIddleGrass);
        // A check-up has cleared its letters by then, and shows none of them again.
        if (stage.Rules.IsCheckUp)
            return;
        // After a skip no answer of the child starts the catch, so the timeline calls
        // `CatchLetter` itself and waits for the whole journey.
        stage
            .Every(round => round.Skip.After)
            .Signal(game.JellyFishLeave)
            .Signal(game.CatchLetter)
            .Wait(LetterNetController.JourneyTime);
    }

    /// <summary>A puffer fish that comes back for every question, and may be chased off after it with a tap.</summary>
    public static PufferFishInteractionManger PufferFish(this Stage stage, Vector2 at)
    {
        var (fish, bubbles) = stage.RestingPufferFish(at);
        // Goes on the object that holds the animator and can be touched, so that a tap on the fish
        // reaches the script.
        var script = fish.Owner.Add(
            new PufferFishInteractionManger
            {
                pufferFish = fish,
                pufferFishBubbles = bubbles,
                bubble = Sounds.Bubbles,
            }
        );
        // Undoes the last dash: the bubbles go, and "Idle" ends the held clip that kept the fish
        // away.
        stage.Every(round => round.Question.Before).Hide(bubbles).Signal(script.PlayIdle);
        // Taps count from here. The script withdraws the permission with the first one, so the
        // fish dashes off once per question.
        stage.Every(round => round.Question.After).Signal(script.INteractionIsTrue);
        return script;
    }

    /// <summary>The fish and its hidden bubbles alone, for a game that gives it a script of its own.</summary>
    public static (Animator Fish, SceneObject Bubbles) RestingPufferFish(this Stage stage, Vector2 at) =>
        (
            stage
                .Prop(SeaArt.PufferFish, at, order: 30)
                .Touchable()
                .Add(new Animator { States = new AnimationSet(Motions.Bob).With(Dash).OnTrigger("Idle", null) }),
            Bubbles(at, stage.Play).Animated(Motions.Sway)
        );

    private static SceneObject Bubbles(Vector2 at, SceneObject parent)
    {
        var bubbles = Fx.Bubbles.CreateHidden(parent).Owner;
        bubbles.Position = at;
        return bubbles;
    }

    private static Animator Wiggling(StagedOption option)
    {
        // The animator sits on the holder of the letter, not on the letter, so the whole bubble
        // sways and wobbles. `Require` relies on the holder having one.
        var animator = option.Object.Parent!.Require<Animator>();
        animator.States = Letter;
        return animator;
    }

    private static Animator Jellyfish(Stage stage, StagedRound round, StagedOption option) =>
        stage
            .Prop(Pictures.Jellyfish, option.Home + new Vector2(0, 1.8f), size: 2, round.Group)
            .Animated(Motions.Bob, Swim, Leave)
            .Require<Animator>();

    private static Animator Machine(Stage stage)
    {
        var machine = stage.Prop(SeaArt.Machine, Floor.Avatar, parent: stage.Backdrop, order: -5);
        machine.Picture().SortingLayer = SortingLayer.Foreground;
        // A child of the machine, so that `Ramm` can move it while the machine stays in place.
        stage.Prop(SeaArt.Ram, Floor.Avatar + new Vector2(-1.75f, 0.5f), parent: machine);
        return machine.Add(
            new Animator { States = new AnimationSet(Motions.Breathe).With(Ramm).OnTrigger("Idle", null) }
        );
    }
}
