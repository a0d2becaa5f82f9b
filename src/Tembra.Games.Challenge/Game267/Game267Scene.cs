/*
 * Builds the stage for a planting game of five rounds: choosing, filling two pots, sowing them,
 * finding the cosmos and caring for the plants. Build makes the pots and hands the controller the
 * objects and times it works with; Ask, Fill, Sow and Sprout then furnish the rounds and hook the
 * controller's methods to their events, so the controller has to exist first. Pots, filled pots
 * and plants all follow the order of PotPlaces, so one index means the same pot in each list.
 * Which flower stands in which pot is known only after the child has sown, so Sprout looks it up
 * in callbacks that run later.
 */
using Tembra.Art.Sketching;
using static Tembra.Games.Challenge.Game267.Game_267_ChallengeController;
using static Tembra.Games.Challenge.Game267.Game_267_InteractionManager;

namespace Tembra.Games.Challenge.Game267;

/// <summary>
/// At a potting bench in the field, the child fills two pots, sows them, and sees a pink and an orange flower grow.
/// </summary>
public sealed class Game267Scene() : ChallengeScene(267, Setting.Field, new PlantingSeeds(level: 1))
{
    private const float BenchTop = -0.6f;
    private const float PotSize = 1.9f;
    private const float FrontRow = -3;

    /// <summary>Of a pot with its flower, in pots.</summary>
    private const float GrownHeight = 1.65f;
    private static readonly float[] PotPlaces = [-1.9f, 1.9f];

    /// <summary>
    /// The packet tips to 120 degrees in 0.4 s, rocks between 105 and 125 until 1.2 s, and fades
    /// out in the last 0.3 s. The controller lets the seed fall 0.6 s in and waits until SowingTime
    /// is over, so a change of these times has to suit both.
    /// </summary>
    private static readonly AnimationClip Pour = new AnimationClip("pour", SowingTime, ClipEnd.Hold)
        .Rotate("", (0, 0), (0.4f, 120), (0.6f, 105), (0.8f, 125), (1, 105), (1.2f, 120))
        .Fade("", (1.2f, 1), (SowingTime, 0));

    /// <summary>
    /// The clip bears the name that the controller's FadeOutSeed passes to SetTrigger. Keep the two
    /// alike.
    /// </summary>
    private static readonly AnimationClip Sink = new AnimationClip("FadeOut", 0.8f, ClipEnd.Hold).Fade(
        "",
        (0, 1),
        (0.8f, 0)
    );

    /// <summary>
    /// Lasts 0.5 s, as long as the controller's SpillTime, after which soil dropped on nothing lets
    /// the child go on.
    /// </summary>
    private static readonly AnimationClip Crumble = new AnimationClip("crumble", 0.5f, ClipEnd.Hold)
        .Eased(Ease.InQuad)
        .Move("", (0, 0, 0), (0.5f, 0, -1.2f))
        .Fade("", (0, 1), (0.5f, 0));

    /// <summary>Of the orange flower.</summary>
    private static readonly Sprite RoundSeed = Drawn.Sprite(
        "round seed",
        s =>
        {
            s.Bold(Forms.Disc(0, 0, 34), 0xD9A45B, 7);
            s.Line("M-14-22Q-24 0-14 22M14-22Q24 0 14 22", 0x9A6B32, 5);
        }
    );

    public override Sprite Icon => PottingArt.Cosmos;

    protected override Line Story => new("Today we are gardeners!", "¡Hoy cuidamos el jardín!");

    /// <summary>
    /// Only the caring round changes. It keeps the lesson's first right answer and takes the
    /// watering can as its second, so its question must also say that two things are wanted.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge != Caring
            ? round
            : round with
            {
                Question = round.Question + new Line("Find two things.", "Busca dos cosas."),
                Right = [round.Right[0], Choices.Of(Pictures.WateringCan)],
            };

    protected override void Build(Stage stage)
    {
        stage.Prop(stage.Furniture.Table(600, 100).WithPivot(0.5f, 0.93f), new Vector2(0, BenchTop), order: -8);
        // The pots hang on this object, so they stay out of sight until the first round is solved
        // and Build shows it.
        var bench = new SceneObject("On the bench", stage.Play).Hidden();
        // The centre lies half a pot above the bench top, at -0.6 + 0.95 = 0.35.
        var pots = Array.ConvertAll(
            PotPlaces,
            x => stage.DropZone(new Vector2(x, BenchTop + PotSize / 2), PottingArt.Pot, PotSize, bench)
        );
        // The challenge numbers count from 1 and the list of rounds from 0.
        var (filling, sowing, sprouting) = (
            stage.Rounds[Filling - 1],
            stage.Rounds[Sowing - 1],
            stage.Rounds[Sprouting - 1]
        );
        // A wrong tap in the sprouting round has two possible replies. This section is for a tap
        // before the sprouts are up; the round's own correction, further below, is for a tap on
        // the wrong flower.
        var tooEarly = sprouting.Section("too early", flow => flow.IncorrectAnswerFinished);
        tooEarly.Speech.Say(new Line("Not yet! Seeds take time.", "¡Todavía no! Las semillas tardan."));
        var sack = stage.Prop(PottingArt.Sack, new Vector2(-0.4f, FrontRow), parent: filling.Group);
        // The objects made here start hidden and are switched on as their step comes. There is one
        // lump of soil for both pots, used again for each drag, while the lists by pot are derived
        // from the pots and so keep their order.
        var game = stage.Controller(
            new Game_267_ChallengeController
            {
                dirtObj = stage
                    .Prop(PottingArt.Soil, sack.Position)
                    .AsOption(Script(InteractionType.DragDrop))
                    .Hidden(),
                dirtDropAnimObj = stage.Prop(PottingArt.Soil, sack.Position, order: 20).Animated(Crumble).Hidden(),
                dirBagParticleObj = Fx.Twinkle.CreateHidden(sack).Owner,
                potTargetList = Array.ConvertAll(pots, pot => new Game_267_ChallengeController.TargetData(pot)),
                potSpriteToActivate = Array.ConvertAll(
                    pots,
                    pot => stage.Prop(PottingArt.FilledPot, pot.Position, PotSize).Hidden()
                ),
                cosmosSeedPacketAnimObj = Pouring(stage, PottingArt.Cosmos),
                nasturtiumSeedPacketAnimObj = Pouring(stage, PottingArt.Nasturtium),
                cosmosSeedToActivate = Seed(stage, Pictures.Seed),
                nasturtiumSeedToActivate = Seed(stage, RoundSeed),
                soilFadeAudioClip = Sounds.Rustle,
                soilFitAudioClip = Sounds.Thud,
                opp3IncorrectTime = sowing
                    .Correction(new("That pot has a seed already.", "Esa maceta ya tiene una semilla."))
                    .Start,
                opp4IncorrectBeforeSprout = tooEarly.Start,
                opp4IncorrectAfterSprout = sprouting.Correction(new("That one is orange.", "Esa es anaranjada.")).Start,
            }
        );
        stage.Rules.isPromptAfterWrongAnswer = true;
        // Ask has the controller fade the right options instead, once the round's feedback for a
        // correct answer has run.
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;

        Ask(stage, stage.Rounds[Choosing - 1], game, count: 3);
        var seeds = stage.Rounds[Choosing - 1].Group;
        stage.Prop(
            FrameProps.LoosePacket(Hue.Pink).With(PottingArt.Cosmos).OnItsFeet(),
            new Vector2(-0.4f, BenchTop),
            size: 1.5f,
            seeds
        );
        foreach (var x in (float[])[0.4f, 0.75f, 1.1f])
            stage.Prop(Pictures.Seed.Sprite.OnItsFeet(), new Vector2(x, BenchTop), size: 0.55f, seeds);
        stage.Rounds[0].Solved.After.Show(bench).Sound(Sounds.Pop);
        Fill(stage, filling, game, sack);
        Sow(stage, sowing, pots);
        Sprout(stage, sprouting, game);
        Ask(stage, stage.Rounds[Caring - 1], game, count: 4);
    }

    private static Game_267_InteractionManager Script(InteractionType type) => new() { objInteractionType = type };

    /// <summary>
    /// The dragged packet and the pouring one are both drawn by this method, so the controller can
    /// swap one for the other in Sow without a change of look.
    /// </summary>
    private static Sprite Packet(Thing flower) =>
        FrameProps.Packet(flower == PottingArt.Cosmos ? Hue.Pink : Hue.Orange).With(flower).Fitted(1.6f, 1.8f);

    /// <summary>
    /// The position is of no account, since the controller's DropSeed places the seed before it
    /// shows it. The seed has no idle clip, only the one that fades it out when the plants come up.
    /// </summary>
    private static SceneObject Seed(Stage stage, Sprite look) =>
        stage.Prop(look, Vector2.Zero, size: 0.6f, order: 3).Animated(null, Sink).Hidden();

    /// <summary>
    /// The packet gets a parent of its own because two motions run at once: the clip tips the
    /// packet while the controller moves the parent to the pot. The packet's offset of 0.7 to the
    /// right and 2 up keeps it above the pot while it pours.
    /// </summary>
    private static SceneObject Pouring(Stage stage, Thing flower)
    {
        var packet = stage.Prop(
            Packet(flower),
            new Vector2(0.7f, 2),
            parent: new SceneObject("Over a pot", stage.Play),
            order: 20
        );
        packet.Add(new Animator { States = new(Pour) });
        return packet.Hidden();
    }

    /// <summary>
    /// Serves the two rounds that are answered by tapping pictures. The In filter keeps each call's
    /// options to its own round, so the second call does not add to the first.
    /// </summary>
    private static void Ask(Stage stage, StagedRound round, Game_267_ChallengeController game, int count)
    {
        stage.Options(
            new()
            {
                Count = count,
                Size = new(1.85f),
                Layout = Layout.Row(FrontRow + 0.05f, width: 9),
                Mark = Marks.Chosen,
                Input = () => Script(InteractionType.OptionObj),
                In = other => other == round,
                FreshEachRound = true,
            }
        );
        foreach (var option in round.Options)
        {
            // The option's mark becomes the highlight that the controller shows on a right tap and
            // hides again before the option fades.
            option.Object.Require<Game_267_InteractionManager>().yellowHighlightObj = option.Object.Part(
                OptionPart.Mark
            );
            // A wrong choice in the caring round is answered with the lesson's reminder. In the
            // choosing round nothing is added.
            if (!option.IsRight && round.Number == Caring)
                option.Feedback.Speech.Say(round.Lesson.Reminder);
        }
        round.Correct.After.Signal(game.StartFadeOutCorrectAOptions);
    }

    private static void Fill(Stage stage, StagedRound round, Game_267_ChallengeController game, SceneObject sack)
    {
        (game.dirtObj.Tag, game.dirtObj.Require<Collider>().TakesPointer) = (Scenery.PointerOnly, false);
        // The touch area is a child of the sack and not the sack itself, because a keyboard drag
        // carries it along with the soil; its script puts it back at local zero once the soil is
        // let go. The lump takes no pointer, as the press lands here and is passed on to it.
        var mouth = new SceneObject("Soil bag", sack);
        mouth.Add(BoxCollider.Over(PottingArt.Sack.PaintedBounds));
        mouth.Add(Script(InteractionType.SoilBag));
        var boot = stage.StandingZone(PottingArt.Boots, new Vector2(3.6f, -3.8f), size: 1.7f, round.Group);
        var soil = round.Offer(mouth, round.Lesson.Right[0], isRight: true);
        soil.Data.shouldStayVisible = false;
        // Either pot is a right target. The boot is listed too, as a wrong one, so that soil
        // dropped there gets a correction of its own and is not taken for a drop on nothing.
        soil.Record.targetObjData =
        [
            .. game.potTargetList.Select(pot => new TargetObjData
            {
                targetObject = pot.targetObj,
                isCorrectTarget = true,
            }),
            new() { targetObject = boot, targetObjIntTime = round.Correction(round.Lesson.Wrong[0].Naming).Start },
        ];
        // One turn for each pot, since the same sack has to be used twice. The boot is the
        // mistaken move in both.
        foreach (var pot in game.potTargetList)
            round.Turns.Add(new Turn(Move.Drag(mouth, pot.targetObj), Move.Drag(mouth, boot)));
        round.StillToDo = _ => new("Now fill the other pot.", "Ahora llena la otra maceta.");
        round
            .Question.After.Show(game.dirBagParticleObj)
            .Say(new Line("Drag it out of the sack.", "Pasa la tierra de la bolsa a las macetas."));
    }

    private static void Sow(Stage stage, StagedRound round, SceneObject[] pots)
    {
        (Thing Flower, SeedType Kind)[] packets =
        [
            (PottingArt.Cosmos, SeedType.Cosmos),
            (PottingArt.Nasturtium, SeedType.Nasturtium),
        ];
        foreach (var (index, (flower, kind)) in packets.Index())
        {
            // The packets stand at x = -1.3 and 1.3. The breathing runs on the holder, because a
            // packet's script looks for the animator on its parent to halt it during a drag.
            var holder = new SceneObject("Packet holder", round.Group)
            {
                Position = new Vector2(2.6f * index - 1.3f, FrontRow),
            };
            var input = Script(InteractionType.DragDrop);
            input.seedObjType = kind;
            var packet = stage
                .Prop(Packet(flower), holder.Position, parent: holder.Animated(Motions.Breathe))
                .AsOption(input);
            var option = round.Offer(packet, Choices.Of(flower), isRight: true);
            option.Data.shouldStayVisible = false;
            // Both pots are right for both packets, as the child decides what grows where. That a
            // pot may be used only once is not stated here; the controller checks it at the drop.
            option.Record.targetObjData =
            [
                .. pots.Select(pot => new TargetObjData { targetObject = pot, isCorrectTarget = true }),
            ];
            // The cosmos goes to pot 1 first, where no mistake is possible because both pots are
            // free. The nasturtium then belongs in pot 0, and its mistaken move is pot 1, by then
            // taken.
            round.Turns.Add(
                new Turn(Move.Drag(packet, pots[1 - index]), index == 0 ? null : Move.Drag(packet, pots[1]))
            );
        }
    }

    /// <summary>
    /// The pots can be tapped from the start, but a child who does not wait for the sprouts is too early.
    /// </summary>
    private static void Sprout(Stage stage, StagedRound round, Game_267_ChallengeController game)
    {
        // The steps added to this sequence have to keep their order: input opens, rain falls for
        // 1.2 s, the seeds fade, and 0.6 s later the sprouts appear and the controller is told.
        // Until that last step a tap on either pot counts as wrong.
        var growing = round
            .Question.Before.Say(
                new Line("Now we wait until the seeds sprout.", "Ahora esperamos a que salgan las plantitas.")
            )
            .Signal(game.AcceptOptionInput)
            .Sound(Sounds.Rain);
        var rain = Drops.Falling(round.Group, new Vector2(0, 5), width: 6, height: 3.8f);
        growing.Signal(rain.Play).Wait(1.2).Signal(rain.Stop);
        // The soil picture is only there to create the object. Grow sets the real one before the
        // plant is first shown.
        var plants = PotPlaces
            .Select(x => stage.Prop(PottingArt.Soil, new Vector2(x, SeedLevel), order: 2).Hidden())
            .ToArray();
        foreach (var (index, pot) in game.potTargetList.Index())
        {
            var option = stage
                .Prop(PottingArt.FilledPot, pot.targetObj.Position, PotSize, round.Group)
                .AsOption(Script(InteractionType.OptionObj))
                .ReachingUp(GrownHeight);
            option.Require<SortingGroup>().Order = 1;
            option.Require<Game_267_InteractionManager>().yellowHighlightObj = stage
                .Prop(Marks.Chosen(new Vector2(PotSize)), option.Position, parent: option)
                .Hidden();
            // The right pot is not known yet, so pot 0 is marked right for the time being and the
            // controller's IsCorrectTap decides by where the cosmos was sown. Both pots therefore
            // need the time of the correct feedback.
            round.Offer(option, round.Lesson.Right[0], isRight: index == 0).Data.interactionTimeOnTimeline = round
                .Correct
                .Start;
            // The call waits for the sequence, because the place of the cosmos seed is still -1
            // while the stage is built.
            growing.Signal(() => game.FadeOutSeed(index));
        }
        round.TapsItsAnswer();
        growing
            .Wait(0.6)
            .Signal(() => Grow(PottingArt.Sprout, 1.9f))
            .Sound(Sounds.SlideUp)
            .Signal(game.SetOpp4CorrectAnsTime);
        // The turn can be set only now that the cosmos has a pot. If it is in pot 1, the right tap
        // is pot 1 and the mistaken one is pot 1 - 1 = 0.
        growing.Signal(
            () =>
                round.Turns[0] = new(
                    Move.Tap(game.OptionObject(game.objIdCosmosSeedPlace)),
                    Move.Tap(game.OptionObject(1 - game.objIdCosmosSeedPlace))
                ),
            "find the cosmos"
        );
        var last = stage.Rounds[Caring - 1];
        // The same two plants are redrawn at each stage: sprouts at 1.9, flowers at 1.9, and
        // flowers at 3.1 once the caring round is solved.
        round.Solved.Before.Signal(() => Grow(flower => flower, 1.9f)).Sound(Sounds.Magic);
        last.Solved.Story.Signal(() => Grow(flower => flower, 3.1f)).Sound(Sounds.SlideUp);

        void Grow(Func<Thing, Sprite> look, float size)
        {
            foreach (var (pot, plant) in plants.Index())
            {
                // A pivot close to the foot keeps the stem at seed level, so a larger size makes
                // the plant rise and not sink into the pot.
                var flower = pot == game.objIdCosmosSeedPlace ? PottingArt.Cosmos : PottingArt.Nasturtium;
                (plant.Picture().Sprite, plant.Active) = (look(flower).WithPivot(0.5f, 0.02f).Fitted(size, size), true);
                plant.Play(Motions.PopIn);
            }
        }
    }
}
