/*
 * Stages a subtraction story that is acted out before it is answered. Each round first tells the
 * size of the herd and asks for some zebras to be dragged into the pond, then asks how many are
 * left. The manager keeps count of the zebras, and the sections of speech end by calling it, to
 * allow dragging or to take an answer. If some zebras are still missing when a section starts, it
 * branches to one that names how many more must go.
 */
using Tembra.Games.Sets.Ponds;
using Tembra.Games.Sets.Zebras;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game131;

/// <summary>On the savanna, some of a herd go for a swim, and the child tells how many stay out of the water.</summary>
public sealed class Game131Scene() : ChallengeScene(131, Setting.Savanna, new TakingAway(level: 2, Pictures.Zebra))
{
    private static readonly Line CountTheRest = new(
        "Count only the zebras that stay out of the water.",
        "Cuenta solo las cebras que se quedan fuera del agua."
    );

    public override Sprite Icon => Paddock.WadingZebra;

    protected override Line Story =>
        new("Some zebras like to swim, and some do not!", "¡A unas cebras les gusta nadar y a otras no!");

    /// <summary>
    /// Fixes both numbers by challenge. The herd grows by one each time but never beyond the places
    /// on the bank, and the swimmers are half the challenge, rounded up. Challenge 1 wants 3 and 1,
    /// and challenge 3 wants 5 and 2, if the bank has room.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        (round.Quantities[0].Count, round.Quantities[1].Count)
        == (Math.Min(challenge + 2, Paddock.Bank.Count), challenge / 2 + challenge % 2);

    protected override Round Adapted(Round round, int challenge)
    {
        // Only the wording changes here, the numbers stay. One swimmer needs the singular in both
        // languages, and in Spanish also the feminine form.
        var (herd, swimming) = (Counted(round.Quantities[0].Count, Pictures.Zebra), round.Quantities[1].Count);
        return round with
        {
            Question = Says(
                $"There were {herd.English}. {English(swimming)} {(swimming == 1 ? "goes" : "go")} for a swim. How many stay out of the water?",
                $"Había {herd.Spanish}. {(swimming == 1 ? "Una se va" : $"{Spanish(swimming)} se van")} a nadar. ¿Cuántas se quedan fuera del agua?"
            ),
            Hint = CountTheRest,
            Reminder = PondStaging.LeadIn(swimming),
        };
    }

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var paddock = new Paddock(stage);
        var bank = paddock.Standing(Paddock.Bank.Count, () => new Game_131_ZebraDragDrop());
        var flamingo = stage.Standing(Pictures.Flamingo, new Vector2(4.1f, -0.4f), size: 1.6f, order: -4);
        stage.NumberClouds();
        stage.Reunites(
            stage.Found().Select(answer => answer.Resting(Posture.Floats)),
            level: 1.9f,
            step: 2.1f,
            size: 1.9f
        );
        stage.Effects.shouldWrongAnswerFade = false;
        stage.HowToPlay = Line.Empty;
        // Both lists are in round order and are read by index below. They are made before the
        // manager, which needs the start of every section.
        var (prompts, asking) = (
            stage.Each(round => round.Section("drag prompt")),
            stage.Each(round => round.Section("question after the dragging"))
        );
        var game = stage.Controller(
            new Game_131_ZebraManager
            {
                zebraStanding = bank,
                zebraInWater = paddock.Swimmers(() => new Game_131_ZebraDragDrop { isInPOND = true }),
                startingZebraStanding = stage.Each(round => round.Lesson.Quantities[0].Count),
                startingZebraCount = stage.Each(_ => 0),
                zebraCount = stage.Each(round => round.Lesson.Quantities[1].Count),
                beforeDragPropmtTimings = [.. prompts.Select(prompt => prompt.Start)],
                afterDragContinueTimings = [.. asking.Select(section => section.Start)],
                option1 = stage.Rounds[0].Options[0].Object,
                option2 = stage.Rounds[0].Options[1].Object,
                tutorialHand = DemoHand.Repeating(
                    Move.Drag(new SceneObject("Start of the hand") { Position = bank[0].Position }, paddock.Pond)
                ),
            }
        );

        foreach (var round in stage.Rounds)
        {
            // The full question would come too early, so the opening tells only the herd and the
            // request to drag. The question itself is kept for the section after the dragging.
            round
                .Question.Speech.Clear()
                .Say(ThereAre(game.startingZebraStanding[round.Index], Pictures.Zebra) + round.Lesson.Reminder);
            prompts[round.Index].Speech.Say(round.Lesson.Reminder);
            // The opening and the repeated prompt end alike, by handing the zebras to the child.
            round.Question.End = prompts[round.Index].End = game.AllowToDragZebra;
            asking[round.Index].Speech.Say(round.Lesson.Question);
            asking[round.Index].End = () => AwaitAnswer(game);
            // One branch is made for each number that can be missing after at least one zebra has
            // gone in. With 3 swimmers these are 1 and 2, and with 1 swimmer there are none.
            for (var left = 1; left < game.zebraCount[round.Index]; left++)
            {
                // A for loop has a single variable that all its lambdas would share. Without this
                // copy, they would test the value it has after the loop.
                var rest = left;
                // The numbers come before all of them are in the water.
                asking[round.Index]
                    .Before.GoTo(
                        Others(rest, round.Lesson.Question, () => AwaitAnswer(game)),
                        when: () => game.IsShort(rest)
                    );
                // This branch asks no question and goes back to dragging, while the one above goes
                // on to the question and the answer.
                prompts[round.Index]
                    .Before.GoTo(Others(rest, Line.Empty, game.AllowToDragZebra), when: () => game.IsShort(rest));
            }
            round.PromptsForOthers(game);
            round.Correct.Before.Play(flamingo, Motions.Hop);
            round.LeadsThenAnswers(game, paddock.Pond);

            // Builds a section that replaces the one it is reached from, so it needs an end of its
            // own: without it, neither dragging nor answering would follow.
            Section Others(int rest, Line question, Action end)
            {
                var others = round.Section("the others");
                others.Speech.Say(Paddock.LeadMore(rest) + question);
                others.End = end;
                return others;
            }
        }
    }

    private static void AwaitAnswer(Game_131_ZebraManager game)
    {
        // As long as nothing has gone wrong, the question simply finishes. After a mistake, the
        // manager is told to pause and then to accept a tap on an option.
        if (!game.wrongOnce)
        {
            game.QuestionFinished();
            return;
        }
        game.PauseAfterCorrectSorting();
        game.AcceptOptionInput();
    }
}
