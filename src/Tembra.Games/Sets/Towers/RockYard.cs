using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Towers;

/// <summary>The pile of rocks and the tower that is built from them.</summary>
public sealed class RockYard
{
    public const int MostRocks = 6;
    public const float RockHeight = 0.9f;
    private const float RockWidth = 136;
    public const float Ground = -3.3f;
    private const float TowerX = 0.6f;
    public const float RockSpeed = 7;

    /// <summary>So fast that a quick child does not reach for the next rock in vain.</summary>
    private const float FallSpeed = 16;
    public static readonly Line Stack = new(
        "Drag the rocks onto the red mat, one at a time.",
        "Arrastra las piedras al tapete rojo, una por una."
    );
    private static readonly AnimationClip Pulsing = new AnimationClip("pulsing", 0.8f, ClipEnd.Loop).Scale(
        "",
        (0, 1),
        (0.4f, 1.12f),
        (0.8f, 1)
    );

    /// <summary>The rocks of the pile that stay there, under those that are taken.</summary>
    private static readonly Vector2[] Heap = [new(-0.7f, 0), new(0.7f, 0), new(-0.6f, 0.75f), new(0.7f, 0.75f)];

    /// <summary>Rocks overlap a little. The top of a tower is as high as its rocks count, and the lowest sinks in.</summary>
    private static readonly float Overlap = Rock(0).PaintedBounds.Size.Y - RockHeight;

    private static readonly Vector2 PileTop = new(3.8f, Ground + 1.95f);

    private static readonly Sprite Aura = Composed.Drawn(
        "tower aura",
        160,
        432,
        s => s.Fade(Box(-80, -216, 160, 432, 30), Ink.White.Alpha(0), Ink.White.Alpha(0.6f))
    );

    private static readonly Sprite Mat = Drawn.Sprite(
        "tower mat",
        s => s.Bold(Oval(0, 0, 100, 28), Paints.Cherry, 4),
        Posture.Floats
    );

    private readonly Stage stage;
    private readonly SceneObject stack;

    /// <param name="input">Makes the script of a rock, given whether it is one of the pile.</param>
    public RockYard(Stage stage, Func<bool, TowerRock> input, InteractionManager buttonInput)
    {
        this.stage = stage;
        stage.OwnSubjects();
        stage.Effects.shouldOptionsFadeInOnStart = false;
        stack = new SceneObject("Stack", stage.Play);
        var middle = new Vector2(TowerX, Ground + MostRocks * RockHeight / 2);
        Slots =
        [
            .. Enumerable
                .Range(0, MostRocks)
                .Select(slot => Unshown(stage.Prop(Rock(slot), PlaceOf(slot), parent: stack, order: slot))),
        ];
        var mat = stage.Prop(Mat, new Vector2(TowerX, Ground + 0.05f), order: -5);
        Shadow = Unshown(stage.Prop(Props.Shadow(170), new Vector2(TowerX, Ground), order: -2));
        Highlight = stage
            .Prop(
                stage.Furniture.Slot(170, (int)(MostRocks * RockHeight * Screen.PixelsPerUnit) + 20),
                middle,
                order: -3
            )
            .Hidden();
        Tower = stage.Prop(Aura, middle, order: -4).Touchable().Hidden();
        Handle = stage.Prop(Rock(0), PlaceOf(0)).AsOption(input(false)).Hidden();

        var heap = new SceneObject("Heap", stage.Play);
        stage.Prop(Props.Shadow(280), PileTop with { Y = Ground }, parent: heap, order: -2);
        var foot = new Vector2(PileTop.X, Ground + RockHeight / 2);
        SceneObject[] lying =
        [
            .. Heap.Index().Select(rock => stage.Prop(Rock(rock.Index), foot + rock.Item, parent: heap)),
        ];
        // The sand before the pile belongs to it.
        Pile = stage.DropZone(PileTop, size: 3.2f).Reaching(new(3.2f, 5)).Hidden();
        PileStones = [.. Enumerable.Range(0, 3).Select(turn => stage.Prop(Rock(turn), PileTop).AsOption(input(true)))];
        TakeFromAnywhere(lying);
        References = stage.Each(round => Reference(round.Lesson.Shown[0], LineOf(round)));
        stage.Ending.Before.Hide(Tower).Hide(stack).Hide(Handle).Hide(References[^1]).Hide(Shadow).Fade(mat, 0);
        Array.ForEach(PileStones, rock => stage.Ending.Before.Hide(rock));
        stage.Ending.Before.Hide(heap);
        // Everything stands once more beside the last tower that it was compared with.
        stage.Reunites(
            stage
                .Rounds.GroupBy(round => round.Lesson.Shown[0])
                .Select(rounds => rounds.Last())
                .OrderBy(round => round.Index)
                .Select(Comparison),
            Ground + 0.3f,
            step: 2.05f,
            size: 2.05f,
            isToScale: true
        );
        Button = stage.GreenButton().AsOption(buttonInput);
        Button.Add(
            new Animator
            {
                States = new AnimationSet().OnTrigger("startPulsate", Pulsing).OnTrigger("stopPulsate", null),
            }
        );
        foreach (var mover in PileStones)
            mover.Require<TransformAnimation>().speed = FallSpeed;
    }

    public SceneObject[] Slots { get; }
    public SceneObject[] PileStones { get; }
    public SceneObject Shadow { get; }
    public SceneObject Highlight { get; }
    public SceneObject Tower { get; }
    public SceneObject Handle { get; }
    public SceneObject Pile { get; }
    public SceneObject Button { get; }

    /// <summary>By round, what the tower is compared with.</summary>
    public SceneObject[] References { get; }

    /// <summary>The rocks of a round's right tower that is nearest to the line.</summary>
    public static int Needed(StagedRound round) => (int)round.Lesson.Right[0].Value;

    public static bool IsTaller(Round round) => (int)round.Right[0].Value > Height(round);

    /// <summary>Makes the button every round's answer, and writes what the host says about a wrong tower.</summary>
    public void Serve(RockTowerController game)
    {
        Tower.Add(new Tappable { Tapped = game.BurstRockTower, When = () => game.allowToBurstRockTower });
        foreach (var round in stage.Rounds)
        {
            var lesson = round.Lesson;
            round.Offer(Button, lesson.Right[0], isRight: true);
            round.Prepare(Restack);
            round.Question.Before.Signal(game.SetRockPileInteractionObject);
            round.FailedPrompt.Speech.Clear().Say(lesson.Wrong[0].Naming + lesson.Hint + lesson.Reminder);
            round.Skip.Before.Signal(() => game.BuildTower(Needed(round)), "build the tower");
        }
    }

    /// <summary>The drag of a tower's rock, counted from 0.</summary>
    public Move Adding(int rock) => Move.Drag(PileStones[rock % PileStones.Length], Highlight);

    /// <summary>Ends a round with the press of the button, and then the tap that brings the tower down.</summary>
    public void HandsInAndTopples(StagedRound round, RockTowerController game)
    {
        var invitation = new Line("Tap the tower to knock it down!", "¡Toca la torre para tirarla!");
        var again = round.Section("tower prompt", _ => game.PauseTimeline);
        again.Speech.Say(invitation);
        game.burstPromptTime[round.Number] = again.Start;
        round.Correct.After.Say(invitation).Signal(Beckon).Signal(game.AllowTowerinteractionForBurst);
        round.Correct.End = game.PauseTimeline;
        round.Special.Before.Signal(Topple).Sound(Sounds.Drum).Effect(Fx.Poof, Shadow, 2).Wait(1.4);
        round.Turns.Add(new Turn(Move.Tap(Button)));
        round.Turns.Add(new Turn(Move.Tap(Tower)) { When = () => game.allowToBurstRockTower });
    }

    private static int Height(Round round) => round.Quantities[0].Count;

    /// <summary>
    /// The line, in rocks. It is half a rock from the nearest right tower, so that everybody sees which one is taller.
    /// </summary>
    private static float LineOf(StagedRound round) => Needed(round) + (IsTaller(round.Lesson) ? -0.5f : 0.5f);

    /// <summary>The top rock comes into the hand wherever the pile is touched.</summary>
    private void TakeFromAnywhere(SceneObject[] lying)
    {
        var area = lying
            .Append(PileStones[0])
            .Select(rock => rock.Picture().Bounds)
            .Aggregate((one, other) => one.Union(other));
        foreach (var rock in PileStones)
        {
            var box = rock.Require<BoxCollider>();
            (box.Offset, box.Size) = (rock.ToLocal(area.Center), area.Size);
        }
    }

    /// <summary>Something so many rocks high, with a line from its head across the tower.</summary>
    private SceneObject Reference(Sprite thing, float rocks)
    {
        var height = rocks * RockHeight;
        var seen = thing.Fitted(1, 1).PaintedBounds.Size;
        var size = height / seen.Y;
        var reference = stage.Standing(thing, new Vector2(TowerX - 1.5f - size * seen.X / 2, Ground), size);
        var head = new Vector2(reference.Position.X - 0.35f * height, Ground + height);
        stage.Prop(HeightLine(TowerX + 1.1f - head.X), head, parent: reference, order: 8);
        return reference.Hidden();
    }

    private void Beckon() => stack.Play(Motions.SideToSide);

    /// <summary>The rocks tumble to either side.</summary>
    private void Topple()
    {
        Tower.Active = false;
        foreach (var (slot, rock) in Slots.Index())
        {
            rock.ArcTo(
                new Vector2(TowerX + (slot % 2 * 2 - 1) * (0.5f + 0.35f * slot), Ground + RockHeight / 2),
                1,
                0.7
            );
            rock.FadeTo(0, 0.3).After(0.8);
        }
    }

    private void Restack()
    {
        foreach (var (slot, rock) in Slots.Index())
            (rock.Position, rock.Opacity) = (PlaceOf(slot), 1);
    }

    /// <summary>Red and white, so that it is seen before sand, sea and sky.</summary>
    private static Sprite HeightLine(float length) =>
        Drawn.Sprite(
            $"height line {length}",
            s =>
            {
                for (var x = 0; x < length * Screen.PixelsPerUnit; x += 34)
                {
                    s.Flat(Box(x, -7, 27, 14, 7), Ink.White);
                    s.Flat(Box(x + 3, -4, 21, 8, 4), Paints.Cherry);
                }
            }
        );

    private static Vector2 PlaceOf(int slot) => new(TowerX, Ground + (slot + 0.5f) * RockHeight - Overlap / 2);

    private static Sprite Rock(int turn) =>
        Drawn.Sprite(
            $"flat rock {turn % 3}",
            s =>
            {
                var stone = Paints.Stone.Mix(((Ink[])[Paints.Lilac, Paints.Cobalt, Paints.Bark])[turn % 3], 0.3f);
                s.Bold(
                    Polygon(-48, -37, 46, -37, 64, -12, 58, 24, 42, 37, -50, 37, -64, 14, -60, -22).Rounded(9),
                    stone,
                    8
                );
                s.Line("M20-34L12-18L22-4", stone.Dark(0.25f), 3);
                s.Flat(
                    Oval(-32, -10, 5, 3) + Oval(-20, 6, 4, 3) + Oval(38, 10, 5, 3) + Oval(-42, 12, 3, 2),
                    stone.Dark(0.2f)
                );
            }
        );

    /// <summary>A round's thing, and close to it the right tower, as high as they were on the mat.</summary>
    private static Sprite Comparison(StagedRound round)
    {
        const float rock = RockHeight * Screen.PixelsPerUnit;
        var (thing, rocks) = (round.Lesson.Shown[0], Needed(round));
        var side = Height(round.Lesson) * rock / thing.Fitted(1, 1).PaintedBounds.Size.Y;
        var seen = thing.Fitted(side, side).PaintedBounds;
        var (width, height) = (seen.Size.X + RockWidth + 10, Math.Max(rocks, Height(round.Lesson)) * rock + 10);
        return Composed.Painted(
            $"{thing.Name} beside {rocks} flat rocks",
            width,
            height,
            canvas =>
            {
                canvas.DrawFitted(thing, Composed.Around(-width / 2 - seen.Min.X, height / 2 + seen.Min.Y, side, side));
                for (var turn = 0; turn < rocks; turn++)
                    canvas.DrawFitted(
                        Rock(turn),
                        Composed.Around((width - RockWidth) / 2, height / 2 - (turn + 0.5f) * rock + 5, RockWidth, 82)
                    );
            }
        );
    }

    private static SceneObject Unshown(SceneObject thing)
    {
        thing.Picture().Enabled = false;
        return thing;
    }
}
