/*
 * Builds an adding game in which ladybugs sit on two leaves, one group on each, and the written
 * sum appears when the round is solved. Each round gets a hidden group of ladybugs and an unseen
 * sum; the controller receives them by challenge and is signalled from the timelines to show and
 * fade them. The options must exist before the prompts and Celebrate are set up, as both look them
 * up in the round. At the end, copies of the last ladybugs return and all the sums are shown
 * together.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game266;

/// <summary>
/// In the glade, ladybugs land on two leaves and the child adds them up. Later the sum is written out.
/// </summary>
public sealed class Game266Scene() : ChallengeScene(266, Setting.MushroomGlade, new Adding(level: 2, Pictures.Ladybug))
{
    private const int OptionCount = 4;
    private const float LeafLevel = 1.1f;
    private const float LeafSide = 2.75f;
    private const float BugSize = 1.15f;

    /// <summary>Hardly wider than a numeral, or the numerals beside them would shrink.</summary>
    private const float DotsSize = 1.25f;

    public override Sprite Icon => Pictures.Ladybug;

    protected override Line Story => new("The ladybugs are visiting each other!", "¡Las catarinas van de visita!");

    private static Sprite Plant =>
        Drawn.Sprite(
            "plant with two broad leaves",
            s =>
            {
                s.Shadow(0, 190, 70);
                s.Bold(Tube("M0 186V70Q0 14 40 4", 14).Paired, Paints.Evergreen, 2);
                s.Bold(Leaf(30, 0, 390, 90, 0.42f).Paired, Paints.Grass.Light(0.2f), 8);
                s.Line("M40 0H390M-40 0H-390", Paints.Leaves, 4);
            }
        );

    /// <summary>
    /// The challenge with two answers shows the same amount as numeral and as dots. The wrong cards
    /// are likewise one of each, so the form of a card gives nothing away. It needs two wrong
    /// choices, which with the two right ones fill the four stones.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge != Game266_OverrideScript.TwoAnswerChallenge
            ? round
            : round with
            {
                Question = round.Question + new Line("Find the number and the dots.", "Busca el número y los puntos."),
                Right = [round.Right[0], Dots(round.Right[0])],
                Wrong = [round.Wrong[0], Dots(round.Wrong[1])],
            };

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Prop(Plant, new Vector2(0, LeafLevel), order: -12);
        // The ladybugs of a round are children of its visit, so they appear and vanish with it.
        var visits = stage.Each(round => new SceneObject("Visit", round.Group).Hidden());
        var hidingPlace = new SceneObject("Hiding place") { Position = Floor.Avatar };
        stage.Cast.AvatarSide.Reparent(hidingPlace);
        // One sum for each round, in order. The controller gets those from the first challenge
        // with extra onwards; the earlier ones are faded in by FillsGap below.
        var sums = stage.Each(round =>
            stage.Prop(WrittenSum(round), new Vector2(0, 3.6f), parent: round.Group).Unseen()
        );
        var game = stage.Controller(
            new Game266_OverrideScript
            {
                currentOpportunityObjects = visits,
                opportunityObjects = stage.Each(round => new Game266_OverrideScript.objectParent(
                    Land(stage, round.Lesson.Quantities[0], -LeafSide, visits[round.Index]),
                    Land(stage, round.Lesson.Quantities[1], LeafSide, visits[round.Index])
                )),
                particleEffect = [.. Enumerable.Range(0, OptionCount).Select(_ => Fx.Sparkle.CreateHidden().Owner)],
                objectsToFadeIn = sums[(Game266_OverrideScript.FirstChallengeWithExtra - 1)..],
                avatarSide = hidingPlace,
                avatar = stage.Cast.AvatarSide.Require<AvatarController>(),
            }
        );
        stage.Options(
            new()
            {
                Count = OptionCount,
                On = Holders.Stone,
                Size = new(2.3f),
                Layout = Layout.Ground(y: -3.7f),
            }
        );
        var both = stage.Rounds[Game266_OverrideScript.TwoAnswerChallenge - 1];
        // Whichever answer is found first, the prompt asks for the other. The condition is read
        // when it is needed, not now, since nothing has been tapped during Build.
        foreach (var found in both.Options.Where(option => option.IsRight))
            both.PromptsInstead(
                found.Choice == both.Lesson.Right[0]
                    ? new("Now find the dots.", "Ahora busca los puntos.")
                    : new("Now find the number.", "Ahora busca el número."),
                when: () => found.Record.tappedOnce
            );
        stage.RevealOptions = game.OppWiseObjectsFadeIn;
        stage
            .Rounds[0]
            .Question.Before.Trigger(stage.Cast.AvatarFront, "SittingIdle1")
            .Signal(() => game.AvatarActivationState(false))
            .Effect(Fx.Poof, Floor.Avatar + Vector2.UnitY, 2)
            .Signal(() => game.AvatarActivationState(true));
        // Needs the controller's effects and ladybugs as well as the round's options.
        foreach (var round in stage.Rounds)
            Celebrate(round, game);
        // Takes just the rounds before the first with extra. The rest get their sum through the
        // signals in Celebrate, so each sum is brought in by one way only.
        foreach (var (round, sum) in stage.Rounds.Zip(sums).Take(Game266_OverrideScript.FirstChallengeWithExtra - 1))
            round.FillsGap(() => game.Fade(sum, 1));
        // The last visitors come back to say goodbye.
        var (left, right) = game.opportunityObjects[^1];
        // Copies are needed because the ladybugs themselves have flown off by then. Their
        // positions are read here, while they are still set on the leaves.
        foreach (var visitor in left.Concat(right))
        {
            var bug = stage.Prop(Pictures.Ladybug, visitor.Position, BugSize).Hidden();
            stage.Ending.Before.Enters(bug);
        }
        // Their sum is right under them, and the others are below.
        stage.Reunites(stage.Rounds.TakeLast(1).Select(WrittenSum), level: -2.7f, size: 3);
        stage.Reunites(stage.Rounds.SkipLast(1).Select(WrittenSum), level: -3.9f, step: 2.35f, size: 2.2f);
    }

    /// <summary>
    /// The numeral's value has to be an int, or the cast throws. The new choice keeps the same
    /// amount, so only its picture differs.
    /// </summary>
    private static Choice Dots(Choice numeral) =>
        Choices.Amount(
            (int)numeral.Value,
            Groups.Of(Groups.Dot(Hue.Blue), (int)numeral.Value, roomFor: 7).Fitted(DotsSize, DotsSize)
        );

    private static void Celebrate(StagedRound round, Game266_OverrideScript game)
    {
        // There is one sparkle for each option, in the same order, so the right option's index
        // finds its own. In the challenge with two answers this follows round.Right alone.
        var (sparkle, bugs) = (
            game.particleEffect[round.Options.IndexOf(round.Right)],
            game.opportunityObjects[round.Index]
        );
        round.Correct.Before.Show(sparkle);
        // From here on the sum is faded in by the controller, so a skipped round needs its own
        // signal too.
        if (round.Number >= Game266_OverrideScript.FirstChallengeWithExtra)
        {
            round.Correct.Before.Signal(game.ObjectsToFadeIn);
            round.Skip.Before.Signal(game.ObjectsToFadeOutForSkip);
        }
        round.Correct.After.Hide(sparkle).Signal(game.FadeOppObject).Sound(Sounds.Bee);
        // The left leaf empties first, then the right. Each ladybug flies up and to the right by
        // the same distance, from its place at build time, with a wait of 0.1 seconds after each
        // one so that they don't leave as a block.
        foreach (var bug in bugs.leftObjects.Concat(bugs.rightObjects))
            round.Correct.After.Move(bug, bug.Position + new Vector2(2, 6), seconds: 1).Wait(0.1);
    }

    /// <summary>
    /// Lays the group out in a grid of 3 over an area of 3.5 by 2.2 around the leaf's middle. With
    /// middles at -2.75 and 2.75 the two areas keep 2 units between them, so the groups can be told
    /// apart. A count of zero gives an empty array.
    /// </summary>
    private static SceneObject[] Land(Stage stage, Quantity group, float x, SceneObject visit) =>
        [
            .. Layout
                .Grid(3, Bounds.Around(new Vector2(x, LeafLevel), new Vector2(3.5f, 2.2f)))
                .Places(group.Count, 0)
                .Select(at => stage.Prop(group.Thing, at, BugSize, visit).Unseen()),
        ];

    /// <summary>
    /// Writes the whole sum with its result, such as "3 + 4 = 7" for groups of 3 and 4. It
    /// therefore gives the answer away and has to stay unseen until the round is over.
    /// </summary>
    private static Sprite WrittenSum(StagedRound round)
    {
        var (left, right) = (round.Lesson.Quantities[0].Count, round.Lesson.Quantities[1].Count);
        return Cards.Blank(Hue.Green, 340, 100).With($"{left} + {right} = {left + right}");
    }
}
