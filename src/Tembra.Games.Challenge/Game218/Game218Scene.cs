/*
 * Builds an ordering game in which four numbered packets are dragged from a tray onto four pots
 * and handed in with a button. Build makes one set of slots, packets and plants for all rounds and
 * gives the controller tables, indexed by round, of what they show and where each packet belongs.
 * WriteRound reads these tables back to write the solution, the skipping and the turns of a round,
 * so the controller must exist before it runs. Row places everything that comes in fours, which
 * keeps slots, pots, plants and tray in line.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.RowsBefore;
using static Tembra.Games.Challenge.Game218.Game_218_ChallengeController;

namespace Tembra.Games.Challenge.Game218;

/// <summary>
/// At the harbour, the child puts numbered seed packets on the flower boat's pots in order, and the pots bloom.
/// </summary>
public sealed class Game218Scene()
    : ChallengeScene(218, Setting.Harbour.Without("lighthouse", "sailboat"), new OrderNumerals(level: 3, length: Pots))
{
    /// <summary>
    /// Also the length of the sequence to be ordered. Each row of Shuffles must hold every number
    /// from 0 to Pots - 1 once.
    /// </summary>
    private const int Pots = 4;
    private const float Step = 2.05f;
    private const float PacketSize = 1.8f;
    private const float Deck = 0.35f;
    private const float SlotLevel = Deck + 0.95f;
    private const float TrayLevel = -2.7f;
    /// <summary>
    /// Names both the clip in Growing and the trigger in WriteRound; a plant blooms only if the two
    /// agree.
    /// </summary>
    private const string Bloom = "bloom";

    /// <summary>
    /// By round, like Shuffles. Both have five entries, so a sixth round would index past their
    /// end.
    /// </summary>
    private static readonly Thing[] Flowers =
    [
        Pictures.Tulip,
        Pictures.Sunflower,
        Pictures.Rose,
        Pictures.Plant,
        Pictures.Cactus,
    ];

    /// <summary>By round, the slot of each packet in the tray.</summary>
    private static readonly int[][] Shuffles =
    [
        [1, 0, 3, 2],
        [2, 3, 0, 1],
        [3, 0, 2, 1],
        [1, 3, 0, 2],
        [2, 1, 3, 0],
    ];

    private static readonly Sprite Pot = Drawn.Sprite("tall flower pot", s => s.FlowerPot(0, 0, 158, 178));

    public override Sprite Icon => Pictures.Tulip;

    protected override Line Story =>
        new("The flower boat needs its seeds in order!", "¡El barco de las flores necesita sus semillas en orden!");

    protected override void Build(Stage stage)
    {
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new(
            "Drag the seeds into the pots, in order.",
            "Arrastra las semillas a las macetas, en orden."
        );
        stage.NeverFadesOptions();
        stage.WillShow(Flowers.Select(flower => flower.Sprite));
        stage.Prop(Ships.Barge(Hue.Green, 11.4f), new Vector2(0.2f, Deck + 0.2f), order: -6);
        var button = new SlidingButton(
            stage,
            new Game_218_InteractionManager
            {
                objInteractionType = Game_218_InteractionManager.InteractionType.GreenButton,
            }
        );
        // Reaches from -5 up to -1.8 and so takes in the tray at -2.7. Its collider starts
        // disabled.
        var bottom = new SceneObject("Bottom area", stage.Play) { Position = new Vector2(0, -3.4f) };
        // These slots and the pictures in them are shared: the target data of every round refers
        // to the same objects.
        var slots = Row(x => stage.DropZone(new Vector2(x, SlotLevel), stage.Furniture.Slot(110, 140), 1.55f));
        var shown = Row(x => stage.Prop(Pot, new Vector2(x, SlotLevel)).Picture());
        // The pot served only to make the renderers. Without a sprite they show nothing until a
        // packet's picture is put in.
        Array.ForEach(shown, picture => picture.Sprite = null);
        // Made before the controller, whose sprite table picks from them. They are cut into groups
        // of four from one long list, so each round must have exactly four right numbers, or the
        // later groups would mix rounds.
        var packets = Packets(stage);
        // Shuffles gives the slot for each option id, and the required ids are its inverse, the id
        // for each slot. For [3, 0, 2, 1] option 0 shows the packet of slot 3, and the required
        // ids are [1, 3, 2, 0]. Both tables must come from the same row, or a right order would
        // count as wrong.
        var game = stage.Controller(
            new Game_218_ChallengeController
            {
                oppWiseWrongAnsTime = stage.Each(round => round.Correction(Patter.TryAgain).Start),
                OppWiseTargetData = stage.Each(_ => new TargetData(slots, shown)),
                OppWiseIDReq = stage.Each(round => new objIdReq([
                    .. Enumerable.Range(0, Pots).OrderBy(id => Shuffles[round.Index][id]),
                ])),
                OppWiseSpriteToAssign = stage.Each(round => new SpriteData([
                    .. Shuffles[round.Index].Select(slot => packets[round.Index][slot]),
                ])),
                OppWiseTraySpriteToAssign = stage.Each(round => Tray(Hue.At(round.Index + 2))),
                OppWiseAnimatorToAssign = stage.Each(round => Growing(Flowers[round.Index])),
                OppOptions = Row(x => new Game_218_ChallengeController.OptionData(
                    Loose(stage, new Vector2(x, TrayLevel))
                )),
                traySpriteRenderer = stage.Prop(Tray(Hue.Green), new Vector2(0, TrayLevel), order: -5).Picture(),
                potAnimtorToModify = Row(x => Planter(stage, x)),
                greenBtnAnimator = button.Animator,
                btnDownSprite = HandInOption.Pressed,
                btnUpSprite = HandInOption.Released,
                objDropSfxClip = Sounds.Drop,
                greenBtnEnterClip = Sounds.Ding,
                bottomTargetObjCollider = bottom.Add(
                    new BoxCollider
                    {
                        Size = new(16, 3.2f),
                        Enabled = false,
                        TakesPointer = false,
                    }
                ),
                particleSystemObj = Fx.Sparkle.CreateHidden().Owner,
            }
        );
        stage.Ending.Before.Fade(game.traySpriteRenderer.Owner, 0);
        // The seeds of the rounds before are on the quay, in the order that the child has put them in.
        stage.LaysOut(packets[..^1], size: 3.7f, step: 4.4f);
        foreach (var round in stage.Rounds)
        {
            round.StillToDo = _ => Patter.WhatIsNext;
            // The numbers could be counted from either end of the boat.
            Steps
                .Together([round.Question.Before, round.Prompt.Before])
                .Signal(() => DemoHand.Show(Move.Tap(slots[0])), "point at where the row begins");
            WriteRound(round, game, button.Object, packets[round.Index]);
        }
    }

    private static void WriteRound(
        StagedRound round,
        Game_218_ChallengeController game,
        SceneObject button,
        Sprite[] inOrder
    )
    {
        // Here packets are the loose objects, sorted by the slot they belong in, not by their
        // place in the tray. With required ids [1, 3, 2, 0], the first is option 1.
        var (slots, packets) = (
            game.OppWiseTargetData[round.Index],
            game.OppWiseIDReq[round.Index].id.Select(id => game.OppOptions[id].optionObj).ToArray()
        );
        // The button is the option offered, not a packet, and it is offered as right whatever lies
        // in the pots.
        round.Offer(button, round.Lesson.Right[0], isRight: true);

        // The keyboard finds its way by where the packets lie as the round opens.
        round.Prepare(() => Array.ForEach(packets, packet => packet.LocalPosition = Vector2.Zero));
        foreach (var (slot, packet) in packets.Index())
        {
            // One pot after another from left to right, a quarter of a second apart, so four pots
            // take a second.
            round.Correct.Before.Trigger(game.potAnimtorToModify[slot].Owner, Bloom).Sound(Sounds.Pop).Wait(0.25);
            // Skipping bypasses the dragging, so the loose packet is hidden and its picture set
            // straight into the slot. Otherwise the row would stay unfinished.
            round
                .Skip.Before.Hide(packet)
                .Signal(() => slots.targetSprite[slot].Sprite = inOrder[slot], "put it right");
        }

        // The mistake is to swap the last two before handing in. Only then are the turns after it needed.
        Turn[] placing = [.. packets.Zip(slots.tagetObj, (packet, slot) => new Turn(Move.Drag(packet, slot)))];
        var handIn = Move.Tap(button);
        // Drags the last packet onto the slot before it, where another already lies, and then
        // hands in this wrong order.
        var swapping = new Turn(handIn, Move.Drag(packets[^1], slots.tagetObj[^2]))
        {
            HandIn = handIn,
            WrongEndsIt = true,
        };
        // Repeats the last two drags as copies with a condition of their own, so the same drags in
        // the first pass stay unconditional.
        var mending = placing[^2..].Select(turn => turn with { IsMade = () => game.IsLost });
        // The order matters: four placements, the swap with its handing in, two drags that mend
        // it, and a last handing in, eight turns in all.
        round.Turns.AddRange([.. placing, swapping, .. mending, new Turn(handIn)]);
    }

    /// <summary>
    /// Centres the row on x 0, which gives -3.075, -1.025, 1.025 and 3.075. The 2f matters:
    /// whole-number division would make 1 of 1.5 and shift everything to the right.
    /// </summary>
    private static T[] Row<T>(Func<float, T> make) =>
        [.. Enumerable.Range(0, Pots).Select(place => make(Step * (place - (Pots - 1) / 2f)))];

    /// <summary>By round, its packets in order. All their numbers are equally large.</summary>
    private static Sprite[][] Packets(Stage stage) =>
        [
            .. Mounting
                .All(
                    [.. stage.Rounds.SelectMany(round => round.Lesson.Right).Select(number => number.Picture)],
                    place => FrameProps.Packet(Hue.At(place / Pots))
                )
                .Select(packet => packet.Whole.Fitted(PacketSize, PacketSize))
                .Chunk(Pots),
        ];

    /// <summary>
    /// The packet gets a parent at its place in the tray, so a local position of zero brings it
    /// back there. WriteRound relies on this.
    /// </summary>
    private static SceneObject Loose(Stage stage, Vector2 at) =>
        stage
            .Prop(
                FrameProps.Packet(Hue.Blue),
                at,
                PacketSize,
                new SceneObject("Place of a packet", stage.Play) { Position = at }
            )
            .AsOption(new Game_218_InteractionManager())
            .Hidden();

    /// <summary>
    /// Drawn from back to front as plant, pot and barge, so the flower rises from behind the rim.
    /// The plant starts with neither picture nor clip; both are in the set that Growing makes for a
    /// round.
    /// </summary>
    private static Animator Planter(Stage stage, float x)
    {
        stage.Prop(Pot, new Vector2(x, Deck), order: -7);
        var plant = new SceneObject("Plant", stage.Play) { Position = new Vector2(x, Deck + 2) };
        plant.Add(new SpriteRenderer { Order = -8 });
        return plant.Add(new Animator { States = new AnimationSet() });
    }

    /// <summary>
    /// The single frame at time 0 gives the plant its picture. The pivot near the foot makes the
    /// flower grow upwards instead of from its middle, and Hold keeps it open after the clip has
    /// ended.
    /// </summary>
    private static AnimationSet Growing(Sprite flower) =>
        new AnimationSet().With(
            new AnimationClip(Bloom, 0.7f, ClipEnd.Hold)
                .Frames("", (0, flower.Fitted(1.8f, 1.8f).WithPivot(0.5f, 0.1f)))
                .Eased(Ease.OutBack)
                .Scale("", (0, 0), (0.7f, 1))
        );

    /// <summary>
    /// The hue is part of the name, so trays of different colours have different names. A round's
    /// tray is two hues further on than its packets, which keeps them apart from it.
    /// </summary>
    private static Sprite Tray(Hue hue) =>
        Drawn.Sprite(
            $"{hue} seed tray",
            s =>
            {
                s.Bold(Forms.Box(-350, -90, 700, 184, 22), new Ink(hue.Color), 6);
                s.Flat(Forms.Box(-336, -80, 672, 160, 14), new Ink(hue.Color).Light(0.7f));
            }
        );
}
