/*
 * Stages an adding exercise in which a number card covers the first group of chicks and the child
 * picks the sum from four eggs. Build sets up the controller, the chicks, the options and the
 * rewards, then rewires the speech and feedback of each round. A wrong answer ends the turn, and
 * its feedback signals the controller to take the mark off again. HangUpSums prepares cards that
 * stay hidden until the ending.
 */
using Tembra.Games.Sets.Chicks;

namespace Tembra.Games.Challenge.Game373;

/// <summary>
/// On the farm, some chicks hide behind a number card. The child has one try at the sum, and each right egg brings a
/// sunflower.
/// </summary>
public sealed class Game373Scene() : ChallengeScene(373, Setting.Farm, new Adding(level: 3, Pictures.Chick))
{
    private const float Yard = -1.25f;

    public override Sprite Icon => Pictures.Egg;

    protected override Line Story => new("Some of the chicks are hiding!", "¡Algunos pollitos están escondidos!");

    protected override Round Adapted(Round round, int challenge) => round.FirstGroupHides();

    protected override void Build(Stage stage)
    {
        stage.ChicksComeOut();
        var game = stage.Controller(
            new Game_373_Override { host = stage.Cast.Host.Owner, avatar = stage.Cast.AvatarFront }
        );
        var groups = stage.Subjects(new() { Area = new(new(-4, 0.1f), new(4, 3.5f)), OnLine = true });
        stage.HowToPlay = new("Count carefully before you choose.", "Cuenta con cuidado antes de elegir.");
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Egg,
                Size = new(2.1f, 2.3f),
                Layout = Layout.Ground(y: -3.85f),
                Mark = Marks.Chosen,
            }
        );
        stage.Standing(Pictures.Hen, new Vector2(-4.1f, Yard), size: 1.5f);
        // The sunflowers are centred on round index 2: indexes 0 to 4 stand at -2.6, -1.3, 0, 1.3
        // and 2.6.
        stage.Gathers(
            round => stage.Standing(Pictures.Sunflower, new Vector2(1.3f * (round.Index - 2), Yard), size: 0.95f),
            Sounds.Pop
        );

        HangUpSums(stage);
        foreach (var round in stage.Rounds)
        {
            var hiding = groups[round.Index][0];
            // The card is a child of the group it covers, so it stays with those chicks if the
            // group is moved.
            var card = stage.Prop(
                stage.CardOver(hiding, round.Lesson.Quantities[0].Count),
                hiding.Owner.Position,
                parent: hiding.Owner
            );
            round.Solved.Before.Sound(Sounds.Poof).Effect(Fx.Poof, card, 2).Hide(card);
            round.Prompt.Speech.Clear().Say(round.Lesson.Question + round.Lesson.Reminder);
            round.Turns[0] = round.Turns[0] with { WrongEndsIt = true };
            // The signal comes after the spoken name, so the mark on the wrong egg stays while its
            // number is said.
            foreach (var wrong in round.Options.Where(option => !option.IsRight))
                wrong.Feedback.Speech.Clear().Say(wrong.Choice.Naming).Signal(game.Deactivate_Wrong_option_child);
        }
    }

    /// <summary>In the end, the line shows all that has been put together, from the smallest sum to the largest.</summary>
    private static void HangUpSums(Stage stage)
    {
        // Sums of 7, 5 and 6 are hung up as 5, 6 and 7. Rounds with equal sums keep their order,
        // since OrderBy is stable.
        string[] sums =
        [
            .. stage
                .Rounds.Select(round => round.Lesson)
                .OrderBy(lesson => lesson.Right[0].Value)
                .Select(lesson =>
                    $"{lesson.Quantities[0].Count} + {lesson.Quantities[1].Count} = {lesson.Right[0].Value}"
                ),
        ];
        foreach (var (place, sum) in sums.Index())
        {
            // The round at this place only lends its column. The sum on the card may belong to
            // another round, because the sums were sorted.
            var card = stage
                .Prop(
                    Cards.Blank(Hue.At(place), 150, 84).With(Lettering.Of(sum, among: sums)),
                    new Vector2(stage.InRow(stage.Rounds[place], 2), 2.97f)
                )
                .Pegged()
                .Hidden();
            stage.Ending.Before.Enters(card);
        }
    }
}
