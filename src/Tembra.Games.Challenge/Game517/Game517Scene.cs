/*
 * Builds the stage on which the child tries things on somebody's problem and hands one in with the
 * green button. SetOut makes a round's subject and, unseen, the pictures of its options, and
 * registers through FillsGap what happens once the problem is solved. Build collects these as
 * oppShapes in a Game517ExtraNeed, adds rain, poofs and the button, and hands it all to the
 * controller. It then wires the reminder, the turns and the sounds of each round. Sets, SetOut's
 * results and the rounds share one zero-based order.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game517.Game_517_ChallengeCOntroller;

namespace Tembra.Games.Challenge.Game517;

/// <summary>
/// At the tree house, the child tries two things on somebody's problem, and hands in the one that works.
/// </summary>
public sealed class Game517Scene() : ChallengeScene(517, Setting.TreeHouse.Without("cabin"), new WhatWorks(level: 1))
{
    private const float Deck = -3.2f;
    private const float TrySize = 1.9f;

    /// <summary>It reaches up to the apples.</summary>
    private const float LadderSize = 3.8f;
    /// <summary>
    /// Ties the block's name in SetOut to the lookup in Build that hides it, so both must use this
    /// constant.
    /// </summary>
    private const string Support = "Support";
    /// <summary>
    /// Seconds that the movements of a solved problem take. They share it so that they end
    /// together.
    /// </summary>
    private const double HelpTime = 0.6;

    /// <summary>
    /// By challenge: where its subject stands and how large, and the middle of the thing that is tried.
    /// </summary>
    private static readonly (Vector2 Feet, float Size, Vector2 Tried)[] Sets =
    [
        (new(0, Deck), 2.7f, new(0, Deck + 3.9f)),
        (new(0, Deck + 1.5f), 2.2f, new(0, Deck + 0.65f)),
        (new(-1.2f, Deck), 2.5f, new(1.3f, Deck + 0.85f)),
        (new(-0.5f, Deck), 6.4f, new(1.05f, Deck + 0.9f)),
        (new(0, Deck), 2, new(0, Deck + 2.8f)),
    ];

    /// <summary>
    /// The hubs lie 88 to either side of the middle, which is 176 apart, the same distance as
    /// between the wheels in BearInCart.
    /// </summary>
    private static readonly Sprite Cart = Drawn.Sprite(
        "cart without wheels",
        s =>
        {
            s.Bold(Tube("M146-6L184-84M172-90L198-78", 10), Paints.Steel, 3);
            s.Bold(Polygon(-152, -40, 152, -40, 136, 36, -136, 36).Rounded(10), Paints.Cherry, 7);
            s.Bold(Box(-160, -50, 320, 18, 8), Paints.Cherry.Light(0.25f), 5);
            // Where its wheels should be.
            s.Bold(Disc(88, 40, 11).Paired, Paints.Steel, 3);
        }
    );
    private static readonly Sprite Block = Drawn.Sprite(
        "block under a cart",
        s => s.Bold(Box(-44, -60, 88, 60, 6), Paints.Bark, 5)
    );
    private static readonly Sprite Puddle = Drawn.Sprite(
        "spilled water",
        s => s.Bold(Oval(0, 0, 100, 20) + Oval(60, 14, 50, 14), Paints.Water, 3)
    );

    /// <summary>So tall that nobody reaches its apples from the ground.</summary>
    private static readonly Sprite AppleTree = Drawn.Sprite(
        "tall apple tree",
        s =>
        {
            s.Bold(Oval(0, 2, 122, 21), Paints.Grass, 6);
            s.BroadTree(0, -2, 290, 490, 210, Paints.Leaves);
            foreach (var (x, y) in ((int, int)[])[(-92, 4), (-56, 14), (64, 14), (96, 4)])
                s.Tuft(x, y, 1, Paints.Leaves);
            // Heights are negative here, so the apples hang 350 to 440 above the foot of the tree
            // at 0.
            s.Bold(
                Disc(-84, -384, 15) + Disc(-20, -440, 15) + Disc(26, -350, 15) + Disc(88, -408, 15),
                Paints.Cherry,
                3
            );
        }
    );

    // Those whom the child has helped, as they are from then on.
    private static readonly Sprite BearInCart = Composed.Painted(
        "bear in its cart",
        410,
        290,
        canvas =>
        {
            // Later pictures cover earlier ones: the cart hides the bear's lower part, and the
            // wheels lie over the cart.
            canvas.DrawFitted(Pictures.TeddyBear, Composed.Around(-10, -44, 200, 200));
            canvas.DrawFitted(Cart, Composed.Around(0, 56, 400, 400));
            foreach (var x in (int[])[-98, 78])
                canvas.DrawFitted(Pictures.Wheel, Composed.Around(x, 98, 92, 92));
        }
    );
    private static readonly Sprite DogOnPillow = Composed.Painted(
        "dog on its pillow",
        230,
        230,
        canvas =>
        {
            canvas.DrawFitted(Pictures.Pillow, Composed.Around(0, 52, 160, 160));
            canvas.DrawFitted(Creatures.SleepyDog, Composed.Around(0, 0, 220, 220));
        }
    );
    private static readonly Sprite LadderAtTree = Composed.Painted(
        "ladder at a tall apple tree",
        400,
        500,
        canvas =>
        {
            canvas.DrawFitted(AppleTree, Composed.Around(-40, 0, 320, 500));
            canvas.DrawFitted(Pictures.Ladder, Composed.Around(90, 70, 340, 340));
        }
    );
    private static readonly Sprite CatInTheDry = Composed.Painted(
        "cat under its umbrella",
        260,
        280,
        canvas =>
        {
            canvas.DrawFitted(Pictures.Cat, Composed.Around(-10, 60, 160, 160));
            canvas.DrawFitted(Pictures.Umbrella, Composed.Around(24, -34, 200, 200));
        }
    );
    /// <summary>
    /// The tilt goes from -2 to 2 and back within 0.3 seconds. It ends where it began, so the loop
    /// has no jerk, while the body stays wide and low.
    /// </summary>
    private static readonly AnimationClip Sad = new AnimationClip("Sad", 0.3f, ClipEnd.Loop)
        .Stretch("", (0, 1.08f, 0.82f))
        .Rotate("", (0, -2), (0.15f, 2), (0.3f, -2));

    protected override Line Story => new("Let's see who needs our help!", "¡Veamos quién necesita nuestra ayuda!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = FrameProps.Dish,
                Size = new(2.5f),
                Layout = Layout.At(new(-3.9f, -2.3f), new(3.9f, -2.3f)),
                Children = [OptionPart.Holder],
                Input = () => new Game_517_InteractionManager(),
            }
        );
        // SetOut has to run before the extra is made, since that takes over its pictures and adds
        // an animator to the cat. The challenge constants count from 1, hence the - 1.
        var (shapes, spill, rain) = (
            stage.Each(round => SetOut(stage, round)),
            stage.Rounds[SpillChallenge - 1],
            stage.Rounds[RainChallenge - 1]
        );
        var cloud = stage.Prop(Pictures.Cloud, new Vector2(0, 2.7f), size: 3.4f, rain.Group, order: 9).Position;
        // The cloud is at height 2.7. Rain on a right answer falls 2.6, to 0.1, and so ends above
        // the cat, while that on a wrong one falls 5.6, to -2.9, close to the deck at -3.2.
        var extra = new Game517ExtraNeed
        {
            oppShapes = shapes,
            poofAnimator = [.. Sets.Select(set => new Poof(set.Tried, size: 1.5f))],
            opp1LeftObj = [stage.Prop(Puddle, new Vector2(1, Deck - 0.1f), parent: spill.Group, order: -2).Unseen()],
            opp5Rain =
            [
                Drops.Falling(rain.Group, cloud, width: 1.8f, height: 2.6f),
                Drops.Falling(rain.Group, cloud, width: 1.8f, height: 5.6f),
            ],
            opp5CatAnimator = shapes[rain.Index]
                .shapes[0]
                .Add(
                    new Animator
                    {
                        States = new AnimationSet(Motions.Breathe).With(Sad).OnTrigger("Idle", Motions.Breathe),
                    }
                ),
            sparkle = Fx.Sparkle.At(Sets[0].Feet + Vector2.UnitY),
            sparkleAudio = Sounds.Sparkle,
            greenButton = GreenButton(stage),
        };
        // Both controllers get the same extra, so the wiring below works for either language.
        var game = stage.Controller(
            Language == Language.Spanish
                ? new ESP_Game_517_ChallengeController { Extra = extra }
                : new Game_517_ChallengeCOntroller { Extra = extra }
        );
        // The helped ones stand in the order of Sets, so a change of the rounds' order has to be
        // made here too.
        stage.Reunites(
            [Greenery.WateredPlant, BearInCart, DogOnPillow, LadderAtTree, CatInTheDry],
            Deck,
            size: 2.1f,
            step: 2
        );
        stage.HowToPlay = new("Tap one to try it.", "Toca una cosa para probarla.");

        var handIn = Move.Tap(extra.greenButton);
        foreach (var round in stage.Rounds)
        {
            var reminder = round.Section("button prompt", _ => game.PromptFinished);
            reminder.Speech.Say(Patter.PressGreen);
            round.Data.challangeData.challangeAutoCompleteTime = reminder.Start;
            round.Question.End = game.QUestionFinishedBeforeOptionSelection;
            // Once something is chosen, the open step is the green button, so the prompt asks for
            // that instead of repeating the question.
            round.PromptsInstead(Patter.PressGreen, () => extra.optionIsSelected);
            // Choosing alone does not finish a turn. The first turn gets the press of the button
            // as its hand-in, and a further turn consists of that press only.
            round.Turns[0] = round.Turns[0] with { HandIn = handIn };
            round.Turns.Add(new Turn(handIn));
            round.Correct.Before.Sound(Sounds.Right).Play(shapes[round.Index].shapes[0], Motions.Hop);
            // First throws if a round has no wrong option, so each round needs one.
            round.Options.First(option => !option.IsRight).Feedback.Before.Sound(Sounds.SlideDown);
        }
        spill.Correct.Before.Signal(game.Opp1SparklePlay);
        var cart = stage.Rounds[WheelsChallenge - 1];
        // The block belongs to the same group as the cart and would slide away with it, so it is
        // hidden before the group moves.
        cart.Solved.Before.Hide(cart.Group.Part(Support));
        cart.Solved.After.Sound(Sounds.Whoosh).Move(cart.Group, new Vector2(11, 0), seconds: 1.2).Wait(0.6);
    }

    private static SceneObject GreenButton(Stage stage)
    {
        var button = stage.GreenButton();
        // The button is in view from the start, but takes no taps until its collider is enabled.
        button.Require<Collider>().Enabled = false;
        stage.Prop(Lights.Halo(120), button.Position, parent: button, order: -1).AsHighlight();
        button.Add(new Game_517_InteractionManager());
        return button;
    }

    private static OppShapes SetOut(Stage stage, StagedRound round)
    {
        var (feet, size, tried) = Sets[round.Index];
        // What is put here belongs to the round's group and starts unseen, until the option that
        // it stands for is tried.
        SceneObject Put(Sprite picture, Vector2 at, int order, float? side = null) =>
            stage.Prop(picture, at, side, round.Group, order).Unseen();

        // Wheels come as a pair on one cart, unlike the single things below, so this round is set
        // out separately and returns early.
        if (round.Number == WheelsChallenge)
        {
            var rider = stage.Prop(round.Lesson.Shown[0].WithPivot(0.5f, 0.1f), feet, size, round.Group);
            // The cart would hang in the air without wheels.
            var block = stage
                .Prop(Block.WithPivot(0.5f, 0), new Vector2(feet.X, Deck), parent: round.Group, order: 1)
                .Named(Support);
            SceneObject[] wheels =
            [
                Put(Pictures.Wheel, tried - Vector2.UnitX * 1.1f, 3),
                Put(Pictures.Wheel, tried + Vector2.UnitX * 1.1f, 3),
            ];
            // The rider comes first because Build makes the first picture hop on a right answer.
            // Both options share the same two wheel objects, so what is done to one option's
            // wheels shows on the other's.
            return new(
                [rider, stage.Prop(Cart, feet - Vector2.UnitY * 0.35f, parent: round.Group, order: 2), block],
                wheels,
                [new(wheels), new(wheels)]
            );
        }
        var isTree = round.Lesson.Shown[0] == Pictures.Tree.Sprite;
        var subject = isTree
            ? stage.Prop(AppleTree, feet, parent: round.Group)
            : stage.Standing(round.Lesson.Shown[0], feet, size, round.Group);
        // The slot marks the place of the missing thing. Its side is 1.9 + 0.2 = 2.1, which leaves
        // a rim of 0.1 around what is tried, and it fades when the gap is filled.
        if (round.Number < RainChallenge && !isTree)
        {
            var slot = stage.Prop(stage.Furniture.Slot(), tried, TrySize + 0.2f, round.Group, order: -4);
            round.FillsGap(() => slot.FadeTo(0, HelpTime));
        }
        var isBed = round.Lesson.Right[0].Value == Pictures.Pillow;
        if (isBed)
            round.FillsGap(() =>
            {
                // The tried things have order 3, so order 4 lays the dog on top of its pillow
                // instead of behind it.
                subject.Picture().Order = 4;
                subject.ArcTo(tried - 0.4f * Vector2.UnitY, 0.6f, HelpTime);
            });
        MiddleContainer[] groups =
        [
            .. round.Options.Select(option =>
            {
                var picture = option.Choice.Picture;
                // A larger picture is raised by half the difference so that its lower edge stays
                // put. The ladder goes up (3.8 - 1.9) / 2 = 0.95, and things of the usual size do
                // not move.
                var side = picture == Pictures.Ladder.Sprite ? LadderSize : TrySize;
                // The picture must come before its shadow, because the code below takes midObj[0]
                // as the thing itself.
                return new MiddleContainer([
                    isBed
                        ? Put(picture.OnItsFeet(), tried with { Y = Deck }, 3, side)
                        : Put(picture, tried + Vector2.UnitY * (side - TrySize) / 2, 3, side),
                    Put(Props.Shadow(), tried with { Y = Deck }, -3),
                ]);
            }),
        ];
        if (round.Number == SpillChallenge)
        {
            // The groups were made from round.Options in order, so the index of the right option
            // also finds its pictures.
            var bucket = groups[round.Options.IndexOf(round.Right)].midObj[0];
            var water = Drops.Falling(round.Group, tried, width: 0.5f, height: 2);
            // Fitted to the same size and set on its feet, so the plant does not jump when its
            // picture is swapped.
            var fresh = Greenery.WateredPlant.OnItsFeet().Fitted(size, size);
            round.FillsGap(() =>
            {
                bucket.ArcTo(tried - 0.9f * Vector2.UnitX, 0, HelpTime);
                // At 105 degrees the bucket is tipped 15 past level, so its mouth points downwards
                // as the water starts.
                bucket.RotateTo(-105, HelpTime);
                water.Play();
                subject.Picture().Sprite = fresh;
            });
        }
        if (round.Number == RainChallenge)
        {
            var umbrella = groups[round.Options.IndexOf(round.Right)].midObj[0];
            round.FillsGap(() =>
            {
                // The cat holds it by its handle.
                umbrella.ArcTo(feet + new Vector2(0.6f, 1.9f), 0, HelpTime);
                // The umbrella grows as it rises, to reach over the whole cat.
                umbrella.ScaleTo(1.65f, HelpTime);
            });
        }
        // A skip fades only the things themselves, so the shadows are left out of the second list
        // but stay in the groups.
        return new([subject], [.. groups.Select(group => group.midObj[0])], groups);
    }
}
