/*
 * Sets up a pattern game in which colours are dragged from leaves into the gaps of a caterpillar
 * and handed in with a button. Build makes the button, the sources and the ring pictures first,
 * because the controller takes them over, along with a row of slots and a list of wanted colours
 * for each round. It then offers the sources and the button in each round and writes the turns,
 * which need the slots that the controller holds. A colour's index in Dots ties its source, its
 * ring picture and its ObjColor together, so their order must stay the same.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game194.Game_194_ChallengeController;
using static Tembra.Games.Challenge.Game194.Game_194_InteractionManager;

namespace Tembra.Games.Challenge.Game194;

/// <summary>
/// In the meadow, the child finishes each caterpillar's pattern, and it crawls off to become a butterfly.
/// </summary>
public sealed class Game194Scene()
    : ChallengeScene(194, Setting.Meadow.WithoutLookalikes([Pictures.Butterfly]), new DotPatterns(level: 2))
{
    private const float RingSize = 1.3f;
    /// <summary>
    /// Slightly less than RingSize, so that neighbouring rings overlap by up to 0.08 and the body
    /// shows no gaps.
    /// </summary>
    private const float Step = 1.22f;
    private const float Back = 1.75f;
    private const float HeadAt = -6.3f;
    private const double CrawlTime = 2;
    /// <summary>
    /// The middle of the row of sources, and also the centre of the area where a colour is given
    /// back.
    /// </summary>
    private static readonly Vector2 Leaves = new(0, -2.5f);

    private static readonly Sprite Head = Drawn.Sprite(
        "head of the long caterpillar",
        s => s.CaterpillarHead(0, 50, 56, Paints.Grass)
    );

    private static readonly Sprite Legs = Drawn.Sprite(
        "caterpillar legs",
        s => s.Line("M-16 44V64M16 44V64", Ink.Dusk, 8)
    );

    /// <summary>
    /// Serves both as the first look of a gap and, through targetSlotSprite, as what the controller
    /// shows when a slot is emptied again.
    /// </summary>
    private static readonly Sprite EmptyRing = Drawn.Sprite(
        "empty caterpillar ring",
        s =>
        {
            s.Flat(Disc(0, 0, 47), Ink.White.Alpha(0.75f));
            s.Edge(Disc(0, 0, 47), Ink.Dusk.Alpha(0.5f), 4);
        }
    );

    public override Sprite Icon => Pictures.Caterpillar;

    protected override Line Story =>
        new("This caterpillar has lost some of its colors!", "¡A esta oruga le faltan colores!");

    /// <summary>
    /// The cast relies on the lesson passed to the base constructor. The position of a dot in this
    /// list is its colour number less one.
    /// </summary>
    private IReadOnlyList<Thing> Dots => ((DotPatterns)Lesson).Pieces;

    protected override void Build(Stage stage)
    {
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new("Drag a color to each empty place.", "Arrastra un color a cada lugar vacío.");
        stage.NeverFadesOptions();
        var button = new SlidingButton(
            stage,
            new Game_194_InteractionManager { objInteractionType = InteractionType.GreenButton }
        );
        SceneObject[] sources = [.. Dots.Select((dot, index) => Source(stage, dot, index))];
        // Same order as the sources: a source finds its own picture's index in one array and takes
        // the ring at that index from the other.
        Sprite[] rings = [.. Dots.Select(dot => dot.Sprite.Fitted(RingSize, RingSize))];
        // What goes through stage.Each is held by round, while the pool and the basket are single
        // and shared. The wanted colours are the missing dots' indexes plus one, as zero is
        // ObjColor.None: missing dots 2 and 0 become Color3 and Color1.
        var game = stage.Controller(
            new Game_194_ChallengeController
            {
                oppWiseWrongAnsTime = stage.Each(round => round.Correction(Patter.TryAgain).Start),
                OppWiseTargetData = stage.Each(round => Caterpillar(stage, round)),
                OppWiseColorReq = stage.Each(round => new ColorReq([
                    .. Missing(round).Select(dot => (ObjColor)(dot + 1)),
                ])),
                OppWiseSpriteToFade = stage.Each(_ => new OptionSpriteToFade(
                    [.. sources.Select(source => source.Picture())],
                    rings
                )),
                OppOptions = [.. Enumerable.Range(0, DotPatterns.Missing + 1).Select(_ => PoolPiece(stage, rings[0]))],
                targetSlotSprite = EmptyRing,
                basketTargetRef = GivingBack(stage),
                greenBtnAnimator = button.Animator,
                btnDownSprite = HandInOption.Pressed,
                btnUpSprite = HandInOption.Released,
                objDropSfxClip = Sounds.Drop,
            }
        );
        foreach (var round in stage.Rounds)
        {
            foreach (var (source, dot) in sources.Zip(Dots))
            {
                // A source is offered as a wrong option because dragging from it answers nothing
                // by itself. Its spoken feedback is cleared for the same reason, and only the
                // pick-up sound is set.
                var offered = round.Offer(source, Choices.Of(dot), isRight: false);
                offered.Data.OptionPickUpAdioClip = Sounds.PickUp;
                offered.Feedback.Speech.Clear();
            }
            // The button is the right option in every round. Whether the row itself is right is
            // decided by IsSolved in the controller, from the colours in the slots.
            round.Offer(button.Object, round.Lesson.Right[0], isRight: true);
            WriteTurns(round, sources, game.OppWiseTargetData[round.Index].tagetObj, Move.Tap(button.Object));
            // The last one stays to say goodbye.
            if (round != stage.Rounds[^1])
                round
                    .Solved.After.Sound(Sounds.Steps)
                    .Move(round.Group, new Vector2(-14.5f, 0), CrawlTime)
                    .Wait(CrawlTime);
        }
        stage.EndsWith(Kept.LastRound);
        // The sources belong to no round's group, so they are faded out on their own before the
        // ending.
        Array.ForEach(sources, source => stage.Ending.Before.Fade(source, 0));
        // Lies 0.95 below the line of the rings, at a height of 0.8, and its order of -9 puts it
        // behind legs (-6) and rings (-5).
        stage.Prop(Layout.Branch().Furniture!(stage.Scene.Setting), new Vector2(0, Back - 0.95f), order: -9);
        stage.Earns(
            round =>
                stage
                    .Prop(
                        Pictures.Butterfly,
                        new Vector2(-2 + 1.5f * round.Index, 3.9f + 0.3f * (round.Index % 2)),
                        size: 0.9f
                    )
                    .Animated(Motions.Bob),
            Sounds.Magic
        );
    }

    /// <summary>
    /// Turns the rings after the given ones into indexes in Dots, in ring order, which is also the
    /// order of the slots. Every ring must show one of the Dots: IndexOf gives -1 for a stranger,
    /// which the shift by one would turn into None, the colour of an empty slot.
    /// </summary>
    private int[] Missing(StagedRound round) =>
        [.. round.Lesson.Quantities.Skip(DotPatterns.Given).Select(ring => Dots.ToList().IndexOf(ring.Thing))];

    /// <summary>The mistake is a wrong colour in the last place.</summary>
    private void WriteTurns(StagedRound round, SceneObject[] sources, SceneObject[] slots, Move handIn)
    {
        // Only the last slot gets a wrong move, with the next source round the row: with three
        // sources, dot 2 is mistaken for dot 0. The row is then full despite the mistake, so it
        // can be handed in.
        foreach (var (dot, slot) in Missing(round).Zip(slots))
            round.Turns.Add(
                new Turn(
                    Move.Drag(sources[dot], slot),
                    slot == slots[^1] ? Move.Drag(sources[(dot + 1) % sources.Length], slot) : null
                )
                {
                    HandIn = handIn,
                }
            );
        // After the drags, one more turn presses the button on the finished row.
        round.Turns.Add(new Turn(handIn));
    }

    /// <summary>
    /// Index 0, 1 and 2 give x = -3, 0 and 3. The colour is the index plus one. No interaction type
    /// is set, so it stays OptionObj, the first value of the enum.
    /// </summary>
    private static SceneObject Source(Stage stage, Thing dot, int index) =>
        stage
            .Prop(Holders.Leaf.With(dot), Leaves + Vector2.UnitX * 3 * (index - 1), size: 2.6f)
            .AsOption(new Game_194_InteractionManager { interactionObjColor = (ObjColor)(index + 1) });

    /// <summary>All round the leaves, where a color can be put back.</summary>
    private static SceneObject GivingBack(Stage stage)
    {
        var area = new SceneObject("Leaves", stage.Play) { Position = Leaves };
        // Reaches from -4.5 to 4.5 across and from -3.7 to -1.3 in height. It takes no pointer,
        // since the sources to be pressed lie within it.
        area.Add(new BoxCollider { Size = new(9, 2.4f), TakesPointer = false });
        return area;
    }

    private static Game_194_ChallengeController.OptionData PoolPiece(Stage stage, Sprite ring)
    {
        // The ring is only a first picture: a source or the shown answer puts the right one on
        // before the piece is seen. OnChallengeStarting activates the piece and moves it away.
        var piece = stage
            .Prop(ring, Leaves)
            .AsOption(new Game_194_InteractionManager { objInteractionType = InteractionType.TargetObj })
            .Hidden();
        piece.Tag = Scenery.PointerOnly;
        return new(piece);
    }

    private static Game_194_ChallengeController.TargetData Caterpillar(Stage stage, StagedRound round)
    {
        // Ring -1 is the head, at x = -6.3. Ring 0 follows at -5.08 and ring 1 at -3.86.
        Vector2 Place(int ring) => new(HeadAt + Step * (ring + 1), Back);
        stage.Prop(Head, Place(-1), parent: round.Group, order: 2).Animated(Motions.Sway);
        var (given, slots) = (new List<SceneObject>(), new List<SceneObject>());
        // Head, legs, rings and slots all hang on the round's group, so moving the group takes the
        // whole caterpillar along.
        foreach (var (index, ring) in round.Lesson.Quantities.Index())
        {
            stage.Prop(Legs, Place(index), parent: round.Group, order: -6);
            if (index < DotPatterns.Given)
                given.Add(stage.Prop(ring.Thing, Place(index), RingSize, round.Group, order: -5));
            else
            {
                var slot = stage.DropZone(Place(index), EmptyRing, EmptyRing.Size.X, round.Group);
                // Once it is empty again, it looks as it did.
                slot.Picture().Sprite = EmptyRing;
                // Added in ring order, so that slot i matches entry i of the wanted colours from
                // Missing.
                slots.Add(slot);
            }
        }
        // All that is said of them but the last sentence names a color.
        var named = Phrase.Of(round.Lesson.Explanation, stage.Language).Count() - 1;
        // With four sentences, the first three given rings are picked out, one for each sentence
        // that names a colour. Take simply stops early if fewer rings are given.
        round.Solved.Speech.PicksOut([.. given.Take(named)], round.Lesson.Explanation);
        return new([.. slots]);
    }
}
