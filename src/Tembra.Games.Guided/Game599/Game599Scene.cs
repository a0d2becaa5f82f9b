/*
 * Builds a stage with two bushes and four labelled pots, and wires three rounds to the controller.
 * The pots come first because glows and seedlings hang on them, then the controller, whose methods
 * the rounds signal. Offer labels the same four pots anew for each round and lists its moves,
 * Bloom adds tulips that pop up when a round is solved, and Invite adds the spoken request. Round
 * 1 asks for one pot, round 2 shows one match and asks for the other, and round 3 asks for both.
 */
using Tembra.Games.Sets.FlowerPots;
using static Tembra.Games.Guided.Game599.Override_GP_Game_599_ChallengeController;

namespace Tembra.Games.Guided.Game599;

/// <summary>
/// In the meadow, the child finds the pots whose sums tell about the flowers on a red bush and a purple one.
/// </summary>
public sealed class Game599Scene() : GuidedScene(599, Setting.Meadow, new TurnAroundSums(level: 2))
{
    /// <summary>
    /// The controller's ThirdPot and FourthPot are places 2 and 3 in this row, so it cannot be
    /// shorter.
    /// </summary>
    private const int Pots = 4;

    /// <summary>By then the wrong pots have gone.</summary>
    private const double WrongOutTime = 0.5;
    /// <summary>
    /// From a pot's position to where its flower stands, shared by Bloom and Seedling.
    /// </summary>
    private static readonly Vector2 SoilLevel = new(0, 0.8f);
    /// <summary>
    /// The red bush's place, then the purple one's. The controller and the flowers shown on the
    /// bushes rely on this order.
    /// </summary>
    private static readonly Vector2[] BushFeet = [new(-2.3f, -1.15f), new(2.3f, -1.15f)];

    /// <summary>
    /// Holds the flower at no size, so that a seedling is there but cannot be seen until it grows.
    /// </summary>
    private static readonly AnimationClip Asleep = new AnimationClip("asleep", 1, ClipEnd.Hold).Scale(
        "",
        (0, 0),
        (1, 0)
    );
    /// <summary>
    /// Takes 0.9 seconds, which is less than the controller's GrowingTime of 1, so the reward comes
    /// when the flower has reached full size. The clip's name is the one the controller sets on the
    /// animators.
    /// </summary>
    private static readonly AnimationClip Growing = new AnimationClip(GrowFlower, 0.9f, ClipEnd.Hold)
        .Eased(Ease.OutBack)
        .Scale("", (0, 0), (0.9f, 1));

    public override Sprite Icon => Pictures.Tulip;

    protected override Line Story =>
        new("Look at all the flowers on these bushes!", "¡Mira cuántas flores tienen estos arbustos!");
    /// <summary>
    /// The growing challenge is the last one, so its number is also the count of rounds.
    /// </summary>
    protected override int RoundCount => GrowingChallenge;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.Reunites(round => round.InBloom(Pictures.Tulip), level: -3.7f, step: 3.2f, size: 2.9f);
        SceneObject[] bushes = [.. BushFeet.Select(feet => stage.Prop(Greenery.Bush, feet, order: -12))];
        SceneObject[] pots =
        [
            .. Layout
                .Row(-2.8f)
                .Places(Pots, 0)
                .Select(place => stage.Prop(Greenery.LabelledPot, place).Unseen().AsOption()),
        ];
        // The third pot's flower grows while a bool is set and the fourth's on a trigger.
        // OnCorrect sets them in just that way, so the two must be changed together.
        var game = stage.Controller(
            new Override_GP_Game_599_ChallengeController
            {
                flowerPotHighlight =
                [
                    .. pots.Select(pot => Part(stage, pot, Greenery.PotGlow, Vector2.Zero, order: -1).Hidden()),
                ],
                thirdPotAnimator = Seedling(stage, pots[ThirdPot], new AnimationSet(Asleep).While(GrowFlower, Growing)),
                fourthPotAnimator = Seedling(stage, pots[FourthPot], new AnimationSet(Asleep).With(Growing)),
                flowerGrowSound = Sounds.SlideUp,
                redBush = bushes[0],
                purpleBush = bushes[1],
                onSkipFadeSprites = stage.Each(round => new FadeItems([
                    .. bushes.Zip(
                        round.Lesson.Shown,
                        (bush, flowers) =>
                            stage
                                .Prop(
                                    flowers,
                                    bush.Position + Vector2.UnitY * 1.55f,
                                    size: 2.5f,
                                    stage.DuringOnly(round, bush),
                                    order: -11
                                )
                                .Picture()
                    ),
                ])),
            }
        );
        stage.OwnSubjects();
        Fixtures.SharedRewards();
        (stage.Keyboard, stage.RevealOptions) = (
            new Override_GP_Game_599_KeyboardAccessibilityGenericScript(),
            game.FadeInOptions
        );
        // The pot that is shown in round 2 stays as bright as the answer, also when the round is lost.
        stage.Effects.shouldAllOptionsFadeInSkip = false;
        stage.HowToPlay = Patter.TapIt;

        // All three challenges are graded, and the one with two pots counts only its second.
        (
            stage.Rules.isFirstOppTutorial,
            stage.Rules.overrideCorrectIncorrectOptionCount,
            stage.Rules.totalCorrectOptionsInEachChallenge
        ) = (false, false, 1);

        var (first, second, third) = (stage.Rounds[0], stage.Rounds[1], stage.Rounds[2]);
        Offer(first, pots, rightAt: [0]);
        // The order counts: the first true sum goes to the third pot and is the answer. The second
        // goes to the shown pot, which is labelled with a true sum but not offered as right.
        Offer(second, pots, rightAt: [ThirdPot, ShownPot], wanted: 1);
        Offer(third, pots, rightAt: [ThirdPot, FourthPot], wanted: 2);

        first.Question.Before.Signal(game.WiggleBushesInOppOne);
        first.Question.After.Signal(game.StopWiggleBushesInOppOne);
        first.Correct.Before.Signal(() => game.PlayRewardAnimation(0), "reward");
        // It stands where no wrong pot was.
        var beside = (pots[1].Position + pots[2].Position) / 2;
        // The lesson's second true sum has no place among the four pots in round 1, so an extra
        // pot brings it in once the answer is found.
        var other = stage
            .Prop(Greenery.LabelledPot.With(first.Lesson.Right[1].Picture), beside, parent: first.Group)
            .Hidden();
        Part(stage, other, Greenery.PotGlow, Vector2.Zero, order: -1);
        first.FillsGap(() =>
        {
            (other.Active, other.Opacity) = (true, 0);
            other.FadeTo(1, 0.3).After(WrongOutTime);
        });
        Bloom(stage, first, pots[0].Position, beside);
        // Round 3 gets no such tulips, as its two pots grow theirs from the seedlings when tapped.
        Bloom(stage, second, pots[ThirdPot].Position, pots[ShownPot].Position);
        second
            .Question.After.Signal(game.HighlightPotInSecondOpp)
            .Say(new Line("This pot matches.", "Esta maceta va con las flores."));
        Invite(first, new("Find the pot that matches.", "Busca la maceta que va con las flores."))
            .Before.Demonstrate(first.Turns[0].Right);
        Invite(second, new("Find the other one.", "Busca la otra."));
        Invite(third, new("Find both pots.", "Busca las dos macetas."));
        // Asked at the time of the prompt, so the child hears of a second pot only after finding
        // one.
        third.PromptsInstead(Patter.MoreToFind, () => game.HasFoundOne);
    }

    private static void Bloom(Stage stage, StagedRound round, params ReadOnlySpan<Vector2> pots)
    {
        foreach (var pot in pots)
        {
            // The pivot at the foot lets the tulip grow upwards out of the soil.
            var tulip = stage
                .Prop(Pictures.Tulip.Sprite.WithPivot(0.5f, 0), pot + SoilLevel, parent: round.Group, order: -2)
                .Hidden();
            round.Solved.Before.Show(tulip).Play(tulip, Motions.PopIn);
        }
    }

    /// <summary>Labels the pots for a round: the true sums at the given places, and others in between.</summary>
    /// <param name="wanted">How many of the true sums are the child's to find.</param>
    private static void Offer(StagedRound round, SceneObject[] pots, List<int> rightAt, int wanted = 1)
    {
        // The lesson must bring a wrong choice for every pot not in rightAt, three in round 1 and
        // two in the others, or Dequeue throws.
        var others = new Queue<Choice>(round.Lesson.Wrong);
        foreach (var (place, pot) in pots.Index())
        {
            // The place in rightAt is also the place in Lesson.Right, and -1 means a wrong pot. In
            // round 2 pot 1 gives 1, which is not below wanted, so it has a true sum without being
            // right.
            var sum = rightAt.IndexOf(place);
            var choice = sum < 0 ? others.Dequeue() : round.Lesson.Right[sum];
            round.Offer(pot, choice, isRight: sum >= 0 && sum < wanted).Data.optionSprite = Greenery.LabelledPot.With(
                choice.Picture
            );
        }
        // The first pot without a true sum: pot 1 in round 1, and pot 0 in the others.
        var wrong = Move.Tap(pots.Where((_, place) => !rightAt.Contains(place)).First());
        // One turn per pot to find, so round 3 has two, which share the same wrong move.
        round.Turns.AddRange(rightAt.Take(wanted).Select(place => new Turn(Move.Tap(pots[place]), wrong)));
    }

    /// <summary>What a question plays on into, while the pots can be tapped already.</summary>
    private static Section Invite(StagedRound round, Line line)
    {
        // The line is given to the prompt as well, so a reminder repeats the request.
        var invitation = round.Question.RunsOnInto = round.Section("invitation", game => game.PromptFinished);
        invitation.Speech.Say(line);
        round.Prompt.Speech.Say(line);
        return invitation;
    }

    /// <summary>
    /// As a child it moves with the pot, and FadesWith ties its fading to the pot's picture.
    /// </summary>
    private static SceneObject Part(Stage stage, SceneObject pot, Sprite picture, Vector2 offset, int order)
    {
        var part = stage.Prop(picture, pot.Position + offset, parent: pot, order: order);
        part.Add(new FadesWith { Leader = pot.Picture() });
        return part;
    }

    private static Animator Seedling(Stage stage, SceneObject pot, AnimationSet states) =>
        Part(stage, pot, Pictures.Tulip.Sprite.WithPivot(0.5f, 0), SoilLevel, order: -2)
            .Add(new Animator { States = states });
}
