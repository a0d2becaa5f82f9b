/*
 * Builds a five-round tapping game in which the child picks what is needed to design a brush and
 * scrub a giraffe. Build lays out the cards with Offer first, because the controller, the hand and
 * the plan drawings read the options that it creates. It then fills the timeline with what plays
 * after a right answer. From the third round on, each right option has its own section, and the
 * controller jumps to that section's start when it goes through the answers itself. Right options
 * come first in a round, so one index serves for the option, its section, its drawing and its mud.
 */
using Game = Tembra.Games.Challenge.Game421.Game_421ChallengeController;

namespace Tembra.Games.Challenge.Game421;

/// <summary>
/// On the savanna, the child designs a long, soft brush, and at last it scrubs the muddy giraffe clean.
/// </summary>
public sealed class Game421Scene() : ChallengeScene(421, Setting.Savanna, new DesigningABrush())
{
    private const float CardSize = 2.2f;
    private const float CardRow = -2.65f;
    private const float TimeLimit = 40;
    private const double ScrubTime = 0.8;

    private static readonly Vector2 Feet = new(-2, -1.05f);
    private static readonly Vector2 Easel = new(3.1f, 1.3f);

    /// <summary>By round, the x of each option: the right ones first.</summary>
    private static readonly float[][] Places =
    [
        [3, -3, 0],
        [-3, 0, 3],
        [-3.9f, 1.3f, 3.9f, -1.3f],
        [-3, 3, 0],
        [3.9f, -1.3f, -3.9f, 1.3f],
    ];

    /// <summary>From the giraffe's feet: the mud that each brush scrubs off, and how large it is.</summary>
    private static readonly (Vector2 Place, float Size)[][] Splashes =
    [
        [(new(-0.42f, 1.2f), 0.5f), (new(-0.66f, 3.65f), 0.6f), (new(-0.3f, 2.85f), 0.85f)],
        [(new(1.1f, 1.1f), 0.45f), (new(0.2f, 2.05f), 0.7f), (new(0.85f, 2.1f), 0.95f)],
    ];

    /// <summary>From the giraffe's feet: where the first two finds go, and how large they are there.</summary>
    private static readonly (Vector2 Place, float Size)[] TriedOut =
    [
        (new(1.2f, 0.9f), 1.3f),
        (new(-1.6f, 2.4f), 3.4f),
    ];

    private static readonly Vector2 Workplace = new(2.4f, 0.6f);

    /// <summary>
    /// Each line describes the right plan that is still missing, so the order is crossed: the
    /// controller takes the first line when option 1 is left, and the second when option 0 is left.
    /// </summary>
    private static readonly Line[] OneMore =
    [
        new("Find one more soft thing. We wear it on our foot.", "Falta una cosa suave. Nos la ponemos en el pie."),
        new("Find one more soft thing. It soaks up water.", "Falta una cosa suave. Se llena de agua."),
    ];

    public override Sprite Icon => Pictures.Giraffe;
    protected override Line Story => new("Oh no! The giraffe is all muddy.", "¡Ay, no! La jirafa está llena de lodo.");
    protected override Line Farewell => new("The giraffe is clean again!", "¡La jirafa ya está limpia!");

    protected override void Build(Stage stage)
    {
        var rules = stage.Rules;
        rules.isPromptAfterWrongAnswer = true;
        rules.maxDurationForChallenge = TimeLimit;
        stage.Effects.shouldWrongAnswerFade = stage.Effects.shouldAllOptionsFadeInSkip = false;
        stage.HowToPlay = Patter.TapIt;

        var giraffe = stage.Standing(Pictures.Giraffe, Feet, size: 5, order: -6).Animated(Motions.Breathe, Motions.Hop);
        foreach (var round in stage.Rounds)
            Offer(stage, round);

        var (plans, brushes) = (stage.Rounds[Game.Plans - 1], stage.Rounds[Game.Brushes - 1]);
        stage.Prop(BrushArt.Board, Easel, parent: plans.Group, order: -4);
        var game = stage.Controller(
            new Game
            {
                firstMoutResolver = stage.Cast.Guest.Mouth,
                SecondMoutResolver = stage.Cast.Host.Mouth,
                HelpingHand = Hand(stage, stage.Rounds[0]),
                Sparkle =
                [
                    .. stage.Rounds.Take(Game.Handle).Select(round => Fx.Sparkle.At(round.Right.Object.Position)),
                ],
                BurshDrawingRef = [.. plans.Options.Select(option => Plan(stage, plans, option))],
                Opp4PrompTime = [.. OneMore.Select(line => Reminder(plans, line))],
            }
        );
        // The mouths take turns: the first call gives the speech to the host, and the second, at
        // the ending, to the guest. A further call in between would swap them.
        stage.Intro.After.Signal(game.MouthSpriteChange);
        stage.Ending.Before.Signal(game.MouthSpriteChange).Hide(brushes.Group).Trigger(giraffe, Motions.Hop.Name);

        // The kept brushes hang from the stage and not from the brushes' group, so they can be
        // seen although that group has just been hidden.
        stage.Ending.Before.Show(Keep(stage, brushes));

        // The brush is tried out, and reaches no higher than the legs. Then a long stick is held against the neck.
        foreach (var (round, (place, size)) in stage.Rounds.Zip(TriedOut))
        {
            var tool = stage.Toss(round.Solved.Before, round.Right, Feet + place, size, round.Group);
            round.Solved.After.Play(tool, Motions.SideToSide).Wait(ScrubTime);
        }
        var making = new BrushInTheMaking(stage, stage.Rounds[Game.Parts - 1], Workplace);
        // Skipping Handle, which is 2, leaves the third round and those after it. The index among
        // the right options equals the option's id, because Offer puts them first, and so it also
        // fits BurshDrawingRef and Splashes.
        foreach (var round in stage.Rounds.Skip(Game.Handle))
        foreach (var (index, option) in round.Options.Where(option => option.IsRight).Index())
        {
            var told = round.Section($"answer {index}", played => played.PartFinished);
            option.Data.interactionTimeOnTimeline = told.Start;
            told.Before.Sound(Sounds.Sparkle);
            // The signal comes ahead of the naming, so a child who knows the next answer can tap
            // while this one is still being named.
            told.Speech.Signal(game.OpenForNext).Say(option.Choice.Naming);
            if (round == brushes)
                Scrub(stage, game, told.Before, (BrushDesign)option.Choice.Value, giraffe, Splashes[index]);
            else if (round == plans)
                told.Before.Play(game.BurshDrawingRef[index].Owner, Motions.Pulse);
            else
                making.Gather(told.Before, option, index);
        }
    }

    private static void Offer(Stage stage, StagedRound round)
    {
        // The controller finds options by this index, so right ones must stay first. The round's
        // row in Places needs an x for each choice: in the fifth round the first two stand at 3.9
        // and -1.3.
        foreach (var (index, choice) in round.Lesson.Right.Concat(round.Lesson.Wrong).Index())
        {
            var (at, hue) = (new Vector2(Places[round.Index][index], CardRow), Hue.At(round.Number + index));
            var design = choice.Value as BrushDesign;
            var card = stage.Prop(
                design is null ? Cards.Picture(choice.Picture, hue) : Cards.Blank(hue),
                at,
                CardSize,
                round.Group
            );
            var option = round.Offer(
                card.AsOption(new Game_421InteractionManager()),
                choice,
                round.Lesson.Right.Contains(choice)
            );
            option.Data.optionId = index;
            // A design's card is blank and its brush consists of three props in front, so they are
            // listed together with the card to fade as one.
            if (design is not null)
                option.Data.overrideFadingSprites =
                [
                    card,
                    .. Assemble(stage, design, card, at - Vector2.UnitY * 0.82f, size: 1.25f),
                ];
            foreach (var picture in option.Record.FadingSprites())
                picture.Alpha = 0;
            stage
                .Prop(Marks.Tick(new Vector2(CardSize)), at, parent: card, order: 3)
                .Named($"{OptionPart.Mark}")
                .Hidden();
        }
        // One turn for each right option, paired with a tap on the last option. That is a wrong
        // one as long as the lesson has any, since those are offered last.
        round.Turns.AddRange(
            round
                .Options.Where(option => option.IsRight)
                .Select(option => new Turn(Move.Tap(option.Object), Move.Tap(round.Options[^1].Object)))
        );
    }

    /// <summary>A brush that stands upright on a point, as its handle and its head.</summary>
    private static SceneObject[] Assemble(
        Stage stage,
        BrushDesign design,
        SceneObject parent,
        Vector2 foot,
        float size
    ) =>
        [
            stage.Prop(BrushParts.Stick(design.Length).WithPivot(0.5f, 0), foot, size, parent, order: 1),
            stage.Prop(
                design.Head,
                foot + Vector2.UnitY * size * (design.Length / Thing.Size + 0.15f),
                size * 0.62f,
                parent,
                order: 2
            ),
            stage.Prop(
                BrushArt.Binding,
                foot + Vector2.UnitY * size * (design.Length / Thing.Size - 0.13f),
                size * BrushArt.BindingSize / Thing.Size,
                parent,
                order: 3
            ),
        ];

    /// <summary>A drawing of the brush with that thing on it. Who taps it means the thing.</summary>
    private static SpriteRenderer Plan(Stage stage, StagedRound round, StagedOption option)
    {
        // Half of the card's x keeps the drawings in the order of the cards but closer together:
        // cards at -3, 3 and 0 give drawings at 1.6, 4.6 and 3.1.
        var plan = stage.Prop(
            BrushArt.Plan((Thing)option.Choice.Value),
            Easel + new Vector2(option.Object.Position.X / 2, 0.05f),
            parent: round.Group
        );
        // A tap on the drawing goes to the option's own input, so it is judged like a tap on the
        // card.
        plan.OnTap(
            option.Object.Require<InteractionManager>().Tap,
            when: () => StaticGameValues.CanClickGameOptions
        ).Sound = null;
        plan.Tag = Scenery.PointerOnly;
        return plan.Picture();
    }

    /// <summary>For the farewell, all brushes that were right stand beside the giraffe.</summary>
    private static SceneObject Keep(Stage stage, StagedRound round)
    {
        var kept = new SceneObject("Brushes", stage.Play).Hidden();
        foreach (var (index, option) in round.Options.Where(option => option.IsRight).Index())
        {
            var foot = Workplace + new Vector2(1.8f * index - 0.9f, -1.3f);
            Assemble(stage, (BrushDesign)option.Choice.Value, kept, foot, size: 2.6f);
            stage.Prop(BrushArt.Earth, foot, parent: kept, order: 4);
        }
        stage.Standing(stage.Rounds[0].Right.Choice.Picture, Workplace - 3.2f * Vector2.UnitY, 1.5f, kept);
        return kept;
    }

    private static SceneObject Hand(Stage stage, StagedRound round)
    {
        // The hand comes from the lower right to its place, and the chain then leads on to the
        // pointing loop. The leaving clip holds its last frame, so the hand stays away and
        // transparent.
        var comeIn = new AnimationClip(Game.HandIn, 0.6f).Move("", (0, 1.5f, -3), (0.6f, 0, 0));
        var point = new AnimationClip("point", 1, ClipEnd.Loop).Move("", (0, 0, 0), (0.5f, 0.15f, -0.3f), (1, 0, 0));
        var leave = new AnimationClip(Game.HandOut, 0.4f, ClipEnd.Hold)
            .Move("", (0, 0, 0), (0.4f, 1.5f, -3))
            .Fade("", (0, 1), (0.4f, 0));
        // Needs the right option's position, so Offer must have run for this round. The hand stays
        // unseen until OfferHand sets its opacity to 1.
        var hand = stage.Prop(
            Controls.PointingHand,
            round.Right.Object.Position + new Vector2(0.5f, -0.2f),
            parent: round.Group,
            order: 30
        );
        hand.Add(new Animator { States = new AnimationSet().With(comeIn, leave).Chain(comeIn, point) });
        return hand.Unseen();
    }

    private static double Reminder(StagedRound round, Line line)
    {
        var section = round.Section("prompt for the other plan", game => game.PromptFinished);
        section.Speech.Say(line);
        return section.Start;
    }

    private static void Scrub(
        Stage stage,
        Game game,
        Steps when,
        BrushDesign design,
        SceneObject giraffe,
        (Vector2 Place, float Size)[] splashes
    )
    {
        const float Size = 3;
        // The mud hangs from the giraffe and not from the round, so it stays on through the
        // earlier rounds and moves along when the giraffe does. Order -5 puts it over the giraffe
        // at -6.
        var mud = splashes
            .Select(splash => stage.Prop(BrushArt.Mud, Feet + splash.Place, splash.Size, giraffe, order: -5))
            .ToList();
        foreach (var (index, splash) in mud.Index())
            splash.Rotation = 100 * index;
        // The brush aims at the last splash, so the order in Splashes matters. Its foot goes 1.15
        // to the left and 2.7 below: for the first brush, x is -2 - 0.3 - 1.15 = -3.45 and y is
        // -1.05 + 2.85 - 2.7 = -0.9.
        var brush = new SceneObject("Brush", stage.Play)
        {
            Position = Feet + splashes[^1].Place - new Vector2(1.15f, Size - 0.3f),
        }.Hidden();
        Assemble(stage, design, brush, brush.Position, Size);
        when.Signal(() => game.RotateObj(brush)).Show(brush).Play(brush, Motions.SideToSide).Sound(Sounds.Bubbles);
        // The mud fades for 1.6, as long as the two waits of 0.8 below take together, so it is
        // gone when the brush begins to fade.
        foreach (var splash in mud)
            when.Effect(Fx.Bubbles, splash).Fade(splash, 0, 2 * ScrubTime);
        when.Wait(ScrubTime).Play(brush, Motions.SideToSide).Wait(ScrubTime).Fade(brush, 0);
    }
}
