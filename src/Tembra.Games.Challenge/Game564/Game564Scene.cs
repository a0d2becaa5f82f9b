/*
 * Sets out five sharing challenges for two friends, who are known throughout by index: 0 is Mia on
 * the left, 1 is Leo on the right. SetOut lays each round's things on the blanket, prepares a
 * hidden copy of each on both trays, and offers the green button as the option that hands in. The
 * controller gets these as its carriers, moves the friends by named triggers, and tells the scene
 * what was given. The ending gathers the shared things before their owners and redraws the treats
 * as the child divided them.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Kit.Pieces;

namespace Tembra.Games.Challenge.Game564;

using Game = Override_Game_564_ChallengeController;

/// <summary>
/// In the park, the child fills Mia's and Leo's tables: equally when it is treats, and otherwise by what each needs.
/// </summary>
public sealed class Game564Scene() : ChallengeScene(564, Setting.Park.Without("bench"), new EqualAndFair(level: 1))
{
    private const float ItemSize = 1.4f;
    /// <summary>
    /// Also tells things to drag from their copies on the trays, when a bunch is made.
    /// </summary>
    private const float BlanketLevel = -3.3f;
    /// <summary>
    /// Height above a friend's feet, used for the table and for what lands on it, so both must
    /// change together.
    /// </summary>
    private const float TrayLevel = 1.02f;
    private const int Bunch = 3;
    private const float TreatSize = 0.75f;

    /// <summary>By challenge, how many there are of each kind.</summary>
    private static readonly int[] Copies = [2, 1, 1, 3, 1];
    /// <summary>
    /// By friend, how far above the feet the worn thing sits.
    /// </summary>
    private static readonly Vector2[] Worn = [new(0, 1.38f), new(0, 2)];

    private static readonly Sprite Blanket = Drawn.Sprite(
        "long blanket for things to share",
        s => s.Blanket(0, 0, 680, 104, Paints.Cherry)
    );

    /// <summary>Round the neck, with one end on the table.</summary>
    private static readonly Sprite WornScarf = Drawn.Sprite(
        "worn scarf",
        s =>
        {
            s.Bold(Forms.Tube("M18 4L28 34", 18), Paints.Cherry.Dark(0.1f), 3);
            s.Bold(Forms.Tube("M-44-10Q0 18 44-10", 22), Paints.Cherry, 3);
        },
        Posture.Floats
    );

    private static readonly Sprite Table = Drawn.Sprite(
        "little round table",
        s =>
        {
            s.Shadow(0, 104, 70);
            s.Bold(Forms.Box(-8, 0, 16, 100, 5) + Forms.Oval(0, 100, 38, 8), Paints.Bark, 3);
            s.Bold(Forms.Oval(0, 0, 116, 27), Paints.Timber, 4);
            s.Flat(Forms.Oval(0, -3, 98, 17), Paints.Timber.Light(0.35f));
        }
    );

    protected override Line Story => new("Mia and Leo have come to play!", "¡Mía y Leo vinieron a jugar!");

    protected override void Build(Stage stage)
    {
        // The last round stays on show, which is why the gathering below leaves that round out.
        stage.EndsWith(Kept.LastRound);
        Animator[] friends =
        [
            Child(stage, Friend.Mia(stage, new Vector2(-2.7f, -1.6f))),
            Child(stage, Friend.Leo(stage, new Vector2(2.7f, -1.6f))),
        ];
        stage.Prop(Blanket, new Vector2(0, BlanketLevel + 0.1f), order: -9);
        var button = stage.GreenButton().AsOption(Input(GameCategory.OptionSelection)).Hidden();
        stage.Prop(Controls.GreenButtonPressed, button.Position, size: 1.7f, button, order: 1).Hidden();
        button.Add(
            new ObjPulse
            {
                invOmega = 1.2f,
                amplitude = 0.07f,
                shouldPulseOnAwake = false,
            }
        );
        var children = new SharingChildren(friends[0], friends[1]);
        // Friends and button must exist by now, because setting out the rounds makes them the
        // targets and the hand-in of each turn.
        var game = stage.Controller(
            new Game
            {
                children = children,
                AvatarSprites = stage.AvatarFigure(),
                greenButton = button,
                boolCarrier = stage.Each(round =>
                    SetOut(stage, round, Array.ConvertAll(friends, friend => friend.Owner), button)
                ),
            }
        );
        stage.AvatarComesAndGoes(game.FadeAvatar);
        stage.Keyboard = new Override_Game_564_KeyboardAccessibilityManager();
        stage.NeedsOneAnswer();
        stage.NeverFadesOptions();
        stage.HowToPlay =
            new Line("Drag each thing to a friend.", "Arrastra cada cosa hasta un amigo.") + Patter.PressGreen;
        stage.RevealOptions = game.FadeInAllOptions;

        stage
            .Intro.After.Signal(() => children.PlayBounceAnimation(0), "Mia bounces")
            .Say(new Line("This is Mia.", "Ella se llama Mía."));
        stage
            .Intro.After.Signal(() => children.PlayBounceAnimation(1), "Leo bounces")
            .Say(new Line("This is Leo.", "Él se llama Leo."));
        // The button goes at each new question, so that the last round's hand-in cannot be seen
        // while the friends ask again.
        stage.Every(round => round.Question.Before).Signal(game.FadeOutGreenButton).Signal(game.ChildHandUp);
        foreach (var round in stage.Rounds)
        {
            round.PromptsInstead(Patter.PressGreen, () => game.HasGivenAll);
            // To give by turns is advice for the start.
            if (Game.SharesEqually(round.Number))
                round.PromptsInstead(round.Lesson.Question, () => game.HasGivenSome);
            round.StillToDo = _ => round.Lesson.Hint;
        }
        // Filled further down, while the stage is built, but read only when the ending plays. The
        // signal can therefore be placed first and still find all the entries.
        List<(StagedRound Round, int Owner, SpriteRenderer Group)> treats = [];
        stage.Ending.Before.Signal(
            () => treats.ForEach(given => ShowGiven(game, given.Round, given.Owner, given.Group)),
            "show what was given"
        );
        // All that has been shared lies before its owner, but what the friends still play with: the largest groups
        // behind.
        foreach (var (place, rounds) in stage.Rounds.SkipLast(1).OrderByDescending(CountIn).Chunk(2).Index())
        {
            // Row 0 stands at -3.3 + 0.22 = -3.08 and row 1 at -3.7. The factors 0.6 and 0.7 make
            // the lower row the larger one, as it is nearer.
            foreach (var (owner, friend) in friends.Index())
            {
                var groups = Array.ConvertAll(
                    rounds,
                    round => Groups.Rows(round.Lesson.Right[owner].Picture, CountIn(round))
                );
                var row = stage.Reunites(
                    groups,
                    BlanketLevel + 0.22f - 0.62f * place,
                    step: 1.85f,
                    size: (0.6f + 0.1f * place) * groups.Max(group => group.Size.X),
                    isToScale: true,
                    middle: 0.78f * friend.Owner.Position.X
                );
                // Only treats can be divided in more than one right way. Other groups already show
                // what their owner needed.
                foreach (var (round, group) in rounds.Zip(groups))
                    if (Game.SharesEqually(round.Number))
                        treats.Add((round, owner, row.Part(group.Name).Picture()));
            }
        }
        stage.Ending.Before.Fade(button, 0).Signal(() => children.ChildAnimationPlay("FoldSmile"), "both smile");
    }

    /// <summary>Any treats are right, so it is those that the child gave.</summary>
    private static void ShowGiven(Game game, StagedRound round, int owner, SpriteRenderer group)
    {
        // The controller gives indices into the round's options. They fit because SetOut offers
        // the things first and the button last.
        Sprite[] treats =
        [
            .. game.GivenTo(owner, round.Number)
                .Select(index => round.Options[index].Choice.Picture.Fitted(TreatSize, TreatSize)),
        ];
        // With nothing given, the planned group stays. Otherwise the new line is fitted into the
        // old picture's size, so the row keeps its spacing.
        if (treats.Length > 0)
            group.Sprite = Groups.Line(treats).Fitted(group.Sprite!.Size.X, group.Sprite.Size.Y).OnItsFeet();
    }

    /// <summary>
    /// A bunch is one thing to drag but shows three fruits, so its copies do not tell how many to
    /// draw.
    /// </summary>
    private static int CountIn(StagedRound round) =>
        round.Number == Game.BunchesChallenge ? Bunch : Copies[round.Index];

    private static Override_Game_564_InteractionManager Input(GameCategory type) => new() { optionType = type };

    /// <summary>Gives a friend a table to lay their hands on, and the triggers of every challenge.</summary>
    private static Animator Child(Stage stage, Friend friend)
    {
        // As a child of the friend, the table moves along when the friend hops.
        stage.Prop(Table, friend.Owner.Position + Vector2.UnitY * TrayLevel, parent: friend.Owner, order: -6);
        // Arms that hang down are behind it.
        friend.EmptyHands.Picture().Order = -6;
        // The change of pose happens at time 0, and a stretch of 3 percent, over by 0.3 seconds,
        // softens the swap.
        AnimationClip Clip(string name, Action change) =>
            new AnimationClip(name, 0.3f).Stretch("", (0, 1, 1), (0.15f, 1, 1.03f), (0.3f, 1, 1)).Cue(0, _ => change());
        var (up, smile) = (Clip("hands up", friend.SwapHands), Clip("smile", () => friend.SwapFace(smiles: true)));
        var down = Clip("hands down", friend.ResetHands).Cue(0, _ => friend.SwapFace(smiles: false));
        var farewell = Clip("hands up for the farewell", friend.SwapHands).Cue(0, _ => friend.SwapFace(smiles: true));
        var states = new AnimationSet().OnTrigger("Bounce", Motions.Hop).OnTrigger("FoldSmile", farewell);
        // The clips are the same in all rounds; only the trigger names carry the round's number.
        foreach (var round in stage.Rounds)
            states
                .OnTrigger(SharingChildren.Up(round.Number), up)
                .OnTrigger(SharingChildren.Down(round.Number), down)
                .OnTrigger(SharingChildren.Smile(round.Number), smile);
        return friend.Owner.Add(new Animator { States = states });
    }

    /// <summary>
    /// Makes a round's things, their copies on the trays, the model turns and the button's record,
    /// and returns what the controller needs by option. Even indices suit Mia and odd ones Leo:
    /// three copies make six things, with 0, 2 and 4 for her.
    /// </summary>
    private static BoolCarrier SetOut(Stage stage, StagedRound round, SceneObject[] friends, SceneObject button)
    {
        var count = 2 * Copies[round.Index];
        // A single thing stands at the side of a tray, clear of the face behind it.
        var (scale, apart) =
            count > 4 ? (0.4f, 0.38f)
            : count > 2 ? (0.45f, 0.5f)
            : round.Number == Game.BunchesChallenge ? (0.45f, 1.1f)
            : (0.6f, 1.8f);
        // Two things get a width of 6.5 and four get 8.5. Six would get 10.5 and are held at 8.6.
        var places = Layout.Row(BlanketLevel, width: Math.Min(count + 4.5f, 8.6f)).Places(count, 0);
        // The start of this correction goes into the button's record below, as handing in is what
        // can turn out wrong.
        var wrong = round.Correction(Patter.TryAgain);
        List<SceneObject> worn = [];
        if (round.Number == Game.WearingChallenge)
        {
            // Wind by Mia and sun over Leo show why the two need different clothes. They belong to
            // the round's group and so fade with it.
            stage.Prop(Pictures.Wind, friends[0].Position + new Vector2(-1.9f, 1.9f), size: 1.5f, round.Group);
            stage.Prop(Pictures.Sun, friends[1].Position + new Vector2(2, 4.1f), size: 1.9f, round.Group);
        }
        for (var index = 0; index < count; index++)
        {
            // Each thing starts on the far side from the friend it suits.
            var (owner, slot) = (index % 2, new Vector2(apart * (index - (count - 1) / 2f), TrayLevel));
            // The slot is counted from the tray's middle: four things stand at -0.75, -0.25, 0.25
            // and 0.75. Each index has its own slot, so even all four on one tray do not share a
            // place.
            var choice = round.Lesson.Right[owner];
            // Places are taken from the end: of four things, index 0 gets place 3 and index 3 gets
            // place 0. In the challenge of things to wear, index and place are the same.
            var item = Item(
                    stage,
                    round,
                    choice,
                    places[round.Number == Game.WearingChallenge ? index : count - 1 - index]
                )
                .AsOption(Input(GameCategory.DragDrop));
            // On a table they lie close together, each over the next.
            item.Layer = Layout.PileLayer;
            item.Require<SortingGroup>().Order -= index;
            // Each thing is offered as right, since it is the friend it is dropped on that
            // decides. It has one target per friend, and only its owner's is marked correct.
            round.Offer(item, choice, isRight: true).Record.targetObjData =
            [
                .. friends.Select(friend =>
                {
                    var landing = Item(stage, round, choice, friend.Position + slot);
                    landing.Scale = new Vector2(scale);
                    // Stays inactive while the thing is still on the blanket, so that it is not
                    // seen twice.
                    landing.Active = false;
                    return new TargetObjData
                    {
                        targetObject = friend,
                        isCorrectTarget = friend == friends[owner],
                        spriteObject = landing,
                    };
                }),
            ];
            // Added in index order, Mia's first, so that each worn thing matches its option. In
            // other challenges the list stays empty.
            if (round.Number == Game.WearingChallenge)
                worn.Add(
                    stage
                        .Prop(
                            owner == 0 ? WornScarf : choice.Picture,
                            friends[owner].Position + Worn[owner],
                            size: 1.1f,
                            round.Group
                        )
                        .Hidden()
                );
            // The first thing also gets a wrong move, to Leo, although index 0 suits Mia.
            round.Turns.Add(
                new Turn(Move.Drag(item, friends[owner]), index == 0 ? Move.Drag(item, friends[1]) : null)
                {
                    HandIn = Move.Tap(button),
                }
            );
        }
        // Offered after the things, so their indices start at 0. The button has no choice of its
        // own and borrows Mia's.
        round.Offer(button, round.Lesson.Right[0], isRight: true).Record.targetObjData =
        [
            new() { targetObjIntTime = wrong.Start },
        ];
        round.Turns.Add(new Turn(Move.Tap(button)));
        // Fading the first option thus fades the whole round. The tree is read at once, so this
        // must come after the last prop is made. The button is not in the group and fades
        // separately.
        round.Options[0].Data.overrideFadingSprites = [.. round.Group.Tree()];
        return new([.. Enumerable.Repeat(new Vector2(scale), count)], [.. worn]);
    }

    /// <summary>Unseen until the controller fades it in. A bunch is drawn by its children.</summary>
    private static SceneObject Item(Stage stage, StagedRound round, Choice choice, Vector2 feet)
    {
        if (round.Number != Game.BunchesChallenge)
            return stage.Prop(choice.Picture.OnItsFeet(), feet, ItemSize, round.Group).Unseen();
        // The bunch itself has no picture, so it needs a box to be grabbed by, wide enough for the
        // three fruits at -0.7, 0 and 0.7.
        var bunch = new SceneObject(choice.Picture.Name, round.Group) { Position = feet };
        bunch.Add(new SpriteRenderer());
        bunch.Add(
            new BoxCollider
            {
                Size = new(2.4f, ItemSize),
                Offset = new(0, ItemSize / 2),
                TakesPointer = feet.Y == BlanketLevel,
            }
        );
        for (var fruit = 0; fruit < Bunch; fruit++)
            stage
                .Prop(
                    choice.Picture.OnItsFeet(),
                    feet + Vector2.UnitX * 0.7f * (fruit - 1),
                    size: 1.2f,
                    bunch,
                    order: fruit % 2
                )
                .Unseen();
        return bunch;
    }
}
