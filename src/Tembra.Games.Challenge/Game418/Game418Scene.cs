/*
 * Stages a counting game in which each round's crabs appear one by one, are counted by a hint and
 * vanish after the right answer. Build lays out the shells, makes the controller and then hangs
 * steps on the sections of every round. The controller does the fading, and the order in which
 * steps are added is the order in which they play. Crabs dimmed by the hint are brought back by
 * whichever section follows: the prompt's end, a wrong answer or the right one.
 */
namespace Tembra.Games.Challenge.Game418;

/// <summary>
/// On the beach, crabs pop out of the sand. The child taps the shell that says how many, and they dig themselves in
/// again.
/// </summary>
public sealed class Game418Scene() : ChallengeScene(418, Setting.Beach, new HowMany(level: 2, Pictures.Crab))
{
    private const int PerRow = 5;
    private const float ShellStep = 1.75f;

    public override Sprite Icon => Pictures.Crab;

    protected override Line Story => new("The crabs have come out to play!", "¡Los cangrejos salieron a jugar!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                On = Holders.Shell,
                Size = new(1.9f, 1.65f),
                Layout = Layout.Ground(-3.95f, width: 8),
                Children = [OptionPart.Holder],
            }
        );
        stage.Reunites(round => round.Answer, level: -4, ShellStep, size: 1.6f);
        // The last crabs come back, close together above their own number.
        var last = stage.Rounds[^1];
        // Uses the same step as the row of shells above, so that the crabs stand over the shell of
        // the last round.
        stage.Reunites(
            [Groups.Rows(Pictures.Crab, last.Lesson.Quantities[0].Count, PerRow)],
            level: -2.2f,
            size: 2.7f,
            middle: stage.InRow(last, ShellStep)
        );
        var game = stage.Controller(new Game_418ChallegeController { Sparkle = stage.SparklesAtOptions() });
        foreach (var round in stage.Rounds)
        {
            var count = round.Lesson.Quantities[0].Count;
            var wrong = round.Options.Where(option => !option.IsRight).Select(option => option.Feedback.Before);
            // Steps added to this go into all of these sections at once. An answer may cut the
            // hint short, so restoring the crabs in the prompt's end alone would leave some of
            // them dim.
            var afterAnyAnswer = Steps.Together([round.Correct.Before, round.Prompt.After, .. wrong]);

            // The hint counts along, by dimming one crab after another.
            round.Prompt.Speech.Signal(() => game.FadeInAllOptionsQ(0.5f));
            foreach (var index in Enumerable.Range(0, count))
            {
                // Centres the first row on the middle: 3 crabs stand at -1.75, 0 and 1.75. With 7,
                // the first five run from -3.5 to 3.5, and the other two start a lower row at -3.5
                // and -1.75.
                var place = new Vector2(
                    1.75f * (index % PerRow - (Math.Min(count, PerRow) - 1) / 2f),
                    count <= PerRow ? -1.6f
                        : index < PerRow ? -1.15f
                        : -2.1f
                );
                var crab = stage
                    .Standing(Pictures.Crab, place, size: count <= PerRow ? 1.5f : 1.15f, round.Group)
                    .Unseen()
                    .Animated(Motions.Drift(0.08f, 1.6f))
                    .Picture();
                round
                    .Question.Before.Signal(() => game.fadeInOption(crab))
                    .Effect(Fx.Pop, crab.Owner, 0.5f)
                    .Sound(Sounds.Pop)
                    .Wait(0.22);
                // Each crab dims as its number is heard, so those still bright are the ones left
                // to count.
                round
                    .Prompt.Speech.Signal(() => game.FadeInAllOptionsQSingle(crab))
                    .Sound(Sounds.Count(index + 1))
                    .Wait(0.5);
                afterAnyAnswer.Signal(() => game.fadeInOption(crab));
                round.Correct.After.Signal(() => game.FadeoutOptionSprite(crab)).Sound(Sounds.Rustle).Wait(0.15);
            }
            // Comes after the loop, so that shells can be tapped once the last crab is out, before
            // the question is spoken.
            round.Question.Before.Signal(game.ResetValuesForEarlyInteraction);
            round.Prompt.After.Signal(() => game.FadeInAllOptionsQ(1));
        }
    }
}
