/*
 * Sets up a game in which two right fish go into two bubbles, in either order. Build makes the
 * drop zones, then the controller with four unseen swimmers for the ending, and then the options.
 * Each round gets one array of targets that its options share, which is how the controller knows
 * the slots that are still free. The ending shows the finds of the last two rounds in the big
 * bubbles and those of earlier rounds in small ones.
 */
namespace Tembra.Games.Guided.Game207;

/// <summary>
/// Under the sea, the child finds the two fish that carry things of one kind, and gives them to an octopus's bubbles.
/// </summary>
public sealed class Game207Scene() : GuidedScene(207, Setting.UnderWater, new FindBothOfAKind(level: 2))
{
    private const double SwimTime = 0.8;

    /// <summary>
    /// Must stay above School, which reads it while the static fields are initialised from top to
    /// bottom. Index 1, the right bubble, is also where the second fish swims in round 1.
    /// </summary>
    private static readonly Vector2[] Bubbles = [new(-3.6f, 1.8f), new(3.6f, 1.8f)];

    /// <summary>Two fit into each bubble.</summary>
    private const float Small = 2.3f;
    /// <summary>
    /// Goes bubble by bubble, upper place first: (-3.8, 2.6), (-3.4, 1), (3.4, 2.6), (3.8, 1). The
    /// ending relies on this order to keep the two fish of a round together.
    /// </summary>
    private static readonly Vector2[] School =
    [
        .. Bubbles.SelectMany(bubble => new[] { bubble + new Vector2(-0.2f, 0.8f), bubble + new Vector2(0.2f, -0.8f) }),
    ];

    public override Sprite Icon => Pictures.Octopus;

    protected override Line Story =>
        new(
            "The octopus has blown two big bubbles for the fish!",
            "¡El pulpo hizo dos burbujas grandes para los peces!"
        );

    /// <summary>Ears and mouths would look like the fish's own.</summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Right.Concat(round.Wrong.Take(1)).All(choice => ((Thing)choice.Value).Topic != Topic.Body);

    protected override void Build(Stage stage)
    {
        var octopus = stage.Prop(Pictures.Octopus, new Vector2(0, 1.9f), size: 2.8f).Animated(Motions.Bob);
        var slots = Array.ConvertAll(
            Bubbles,
            place => stage.DropZone(place, Holders.Bubble, size: 4.1f).Reaching(new(3.6f))
        );
        var game = stage.Controller(
            new GP_Game_207ChallengeController
            {
                introOptionFade =
                [
                    .. School.Select(place =>
                        stage
                            .Prop(Pictures.TropicalFish, place, Small, stage.Backdrop, order: 5)
                            .Unseen()
                            .Animated(Motions.Drift(0.15f))
                            .Picture()
                    ),
                ],
            }
        );
        stage.HowToPlay = new("Drag them into the bubbles.", "Arrastra tus respuestas a las burbujas.");
        stage.Options(
            new()
            {
                OnHue = Holders.Fish,
                Layout = Layout.Arc(y: -1.3f, rise: -1),
                Motion = Motions.Bob,
                DropOn = slots,
                LeavesPicture = false,
                Input = () => new GP_Game_207InteractionManager(),
            }
        );
        // In the end, the last ones that were found swim about in the big bubbles, and the others in smaller ones below.
        var found = stage.Rounds.TakeLast(2).SelectMany(Found);
        // Both sequences run in the same order, so the last round but one fills the left bubble
        // and the last round the right one. The swimmers' first picture is only there until this
        // replaces it.
        foreach (var (fish, swimmer) in found.Zip(game.introOptionFade))
            swimmer.Sprite = fish.Fitted(Small, Small);
        foreach (var (place, round) in stage.Rounds.SkipLast(2).Index())
        {
            // Places 0, 1 and 2 give x = -3.2, 0 and 3.2, so the row is centred for three rounds.
            var bubble = stage.Prop(Holders.Bubble, new Vector2(3.2f * (place - 1), -2.45f), size: 2.9f).Hidden();
            // Row 0 sits 0.55 above the bubble's centre and row 1 as far below. As children of the
            // bubble, the fish come in with it.
            foreach (var (row, fish) in Found(round).Index())
                stage.Prop(fish, bubble.Position + (0.5f - row) * new Vector2(-0.2f, 1.1f), 1.6f, bubble, order: 1);
            stage.Ending.Before.Enters(bubble);
        }
        foreach (var round in stage.Rounds)
        {
            // A slot counts as full once its spriteObject is active. Both slots are correct
            // targets, since either fish may go into either. The picture set here is that of the
            // last right option, which round 1 shows as it is; FillTarget otherwise replaces it
            // with that of the dropped fish.
            TargetObjData[] targets =
            [
                .. slots.Select(slot => new TargetObjData
                {
                    targetObject = slot,
                    isCorrectTarget = true,
                    spriteObject = stage
                        .Prop(
                            round.Options.Last(option => option.IsRight).Look!.Whole,
                            slot.Position,
                            parent: round.Group,
                            order: 5
                        )
                        .Hidden(),
                }),
            ];
            // The options share one array, so a slot filled by one is full for the others, and the
            // controller can read the slots from the first option alone. The start of the option's
            // feedback is the time that WrongDropTime returns.
            foreach (var option in round.Options)
                (
                    option.Record.targetObjData,
                    option.Data.shouldStayVisible,
                    option.Data.overrideQuestionTimeOnTimeline
                ) = (targets, false, option.Feedback.Start);
            if (round.Number == 1)
            {
                // Round 1 brings the second right fish to its bubble by script. Its parent is
                // moved, then hidden on arrival, when the picture in slot 1 takes over.
                var second = round.Options.Last(option => option.IsRight).Object.Parent!;
                round
                    .Correct.Before.Wait(0.4)
                    .Move(second, Bubbles[1], SwimTime)
                    .Wait(SwimTime)
                    .Hide(second)
                    .Show(targets[1].spriteObject!);
            }
            round.StillToDo = _ => Patter.MoreToFind;
            round.Correct.After.Sound(Sounds.Bubbles).Play(octopus, Motions.Wobble);
            // Both placed fish rise by 5 units, from 1.8 to 6.8.
            foreach (var fish in targets.Select(target => target.spriteObject!))
                round.Correct.After.Effect(Fx.Bubbles, fish).Move(fish, fish.Position + Vector2.UnitY * 5, SwimTime);
        }
        // The controller's rules switch mouths by signal, so the scene has to send both signals:
        // the second set after the intro, the first again for the ending.
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        stage.Ending.Before.Signal(game.IntroOptionFadeIn).Signal(game.SwitchToFirstMouthResolver);
    }

    private static IEnumerable<Sprite> Found(StagedRound round) =>
        round.Options.Where(option => option.IsRight).Select(option => option.Look!.Whole);
}
