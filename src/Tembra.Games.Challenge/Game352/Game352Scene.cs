/*
 * Builds a night sky where a row of stars spells part of the alphabet and a cloud covers the star
 * of each missing letter. Build sets up the controller, the options and the row of found letters,
 * then wires the rounds one by one. HangStars matches the gaps of a round to its right answers and
 * lets a cloud go once the option with that answer is highlighted. The controller reads the
 * section times stored here in the options' data to jump to the follow-up question, so they must
 * be set for each option.
 */
namespace Tembra.Games.Challenge.Game352;

/// <summary>
/// At night, clouds hide stars of the alphabet. The child finds their letters, and so blows them away.
/// </summary>
public sealed class Game352Scene()
    : ChallengeScene(
        352,
        Setting.NightSky,
        new AlphabetOrder(level: 3, Game352_ChallengeController.FirstTwoStepChallenge)
    )
{
    private const float StarSize = 2.4f;
    private const double BlowTime = 0.9;
    private static readonly Line OtherOne = new(
        "Now find the other missing letter.",
        "Ahora busca la otra letra que falta."
    );

    public override Sprite Icon => Pictures.Telescope;
    protected override Line Story => new("Clouds are hiding the stars!", "¡Las nubes están tapando las estrellas!");

    protected override void Build(Stage stage)
    {
        stage.Key.ReplacesWhatIsAsked = true;
        stage.Controller(new Game352_ChallengeController());
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Gem,
                Size = new(2.1f),
                Layout = Layout.Ground(-3.7f),
            }
        );
        // A letter that is right in two rounds gets one star. The count also sets the spacing
        // below: 8 different letters stand 9.6 / 8 = 1.2 apart.
        var found = stage.Rounds.SelectMany(round => round.Lesson.Right).DistinctBy(letter => letter.Value).ToList();
        var alphabet = Alphabet.Of(new Dealer(Language, RoundCount, Number)).InOrder;
        // The alphabet is searched in lower case, so a capital finds its place too. A letter it
        // lacks would give -1 and come first in the row.
        stage.Exhibits(
            found
                .OrderBy(letter => alphabet.IndexOf(char.ToLowerInvariant((char)letter.Value)))
                .Select(letter => Holders.Star.With(letter.Picture)),
            new Vector2(0, 1.7f),
            step: 9.6f / found.Count
        );
        stage.Decoration(Pictures.Telescope, new Vector2(-4, -1.4f), size: 1.2f).Picture().FlipX = true;
        // Even round indexes put their star at height 4.3 and odd ones at 3.9, which makes the row
        // zigzag.
        stage.Earns(
            round =>
                stage
                    .Prop(
                        Pictures.Star,
                        new Vector2(2.3f + stage.InRow(round, 0.95f), 4.3f - round.Index % 2 * 0.4f),
                        size: 0.6f
                    )
                    .Animated(Motions.Sway),
            Sounds.Star
        );

        foreach (var round in stage.Rounds)
        {
            var followUp = round.Section("the other letter", game => game.PromptFinished);
            followUp.Speech.Say(new Line("Yes!", "¡Sí!") + OtherOne);
            round.StillToDo = _ => OtherOne;
            // The controller jumps to this time after the first of two right answers, so a right
            // option must lead to the follow-up. A wrong one leads to its own feedback.
            foreach (var option in round.Options)
                option.Data.overrideQuestionTimeOnTimeline = (option.IsRight ? followUp : option.Feedback).Start;
            // The first of two answers plays the follow-up, and an answer that completes the round
            // plays Correct. The clouds listen in both places.
            HangStars(stage, round, Steps.Together([followUp.Before, round.Correct.Before]));
        }
    }

    /// <param name="afterRightAnswer">Where the clouds of the letters that have been found blow away.</param>
    private static void HangStars(Stage stage, StagedRound round, Steps afterRightAnswer)
    {
        // The right answers are used up from left to right, one for each gap, so they must be in
        // the same order as the gaps. More gaps than answers would make Dequeue throw.
        var (shown, missing) = (round.Lesson.Shown, new Queue<Choice>(round.Lesson.Right));
        foreach (
            var (letter, at) in shown.Zip(
                Layout.Arc(1.1f, rise: 0.9f, width: 2.8f * shown.Count).Places(shown.Count, 0)
            )
        )
        {
            var answer = letter == Choices.Gap ? missing.Dequeue() : null;
            // A covered star carries its real letter from the start, so blowing the cloud away is
            // enough to reveal it. The cloud carries the gap's own sign.
            stage.Prop(Holders.Star.With(answer?.Picture ?? letter), at, StarSize, round.Group).Animated(Motions.Sway);
            if (answer is null)
                continue;

            var cloud = stage
                .Prop(Holders.Cloud.With(letter), at, size: 2.9f, round.Group, order: 2)
                .Animated(Motions.Bob);
            var highlight = round.Options.First(option => option.Choice == answer).Mark;
            round.Skip.Before.Fade(cloud, 0);
            afterRightAnswer.Signal(
                () =>
                {
                    // This runs for each cloud of the round at both moments. With C and E missing
                    // and E tapped first, the cloud on E leaves while the one on C stays, because
                    // C's mark is not active yet. The target is counted from the star's place, so
                    // a second run does not push a cloud further.
                    if (!highlight.Active)
                        return;
                    cloud.MoveTo(at + new Vector2(2, 1.5f), BlowTime);
                    cloud.FadeTo(0, BlowTime);
                },
                "blow the cloud away"
            );
        }
    }
}
