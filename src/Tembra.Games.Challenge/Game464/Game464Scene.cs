/*
 * Stages clouds that carry letters across the sky from right to left, one of which has to be
 * caught. Build makes two rows of clouds, one of them for a single challenge, and the rounds share
 * these objects: Offer gives the letters new choices for each round. Letter builds a cloud in its
 * lane and works out the distances at which it can be tapped. A flower comes up after each round,
 * and the ending shows the letters that were found in alphabetical order.
 */
namespace Tembra.Games.Challenge.Game464;

/// <summary>
/// Over the hills, the child catches a letter as its cloud drifts by. It rains down, and flowers come up.
/// </summary>
public sealed class Game464Scene() : ChallengeScene(464, Setting.Hills, new LetterNames(level: 2))
{
    private const int OwnRow = Game_464_2A_ChallangeController.OwnRowChallenge;
    private const int ShortRow = Game_464_2A_ChallangeController.ShortRow;

    /// <summary>The size of a lane's units on the stage.</summary>
    private const float Pace = 0.4f;
    private const float Spacing = 3;
    private const float OffStage = 9.6f;
    private const float Reach = 6.8f;
    private const float LetterSize = 1.9f;

    private static readonly Thing[] Flowers = [Pictures.Tulip, Pictures.Sunflower, Pictures.Rose];

    public override Sprite Icon => Holders.Cloud.With("A");

    protected override Line Story => new("Look, there are letters in the clouds!", "¡Mira, hay letras en las nubes!");

    protected override int RoundCount => 13;

    protected override void Build(Stage stage)
    {
        stage.HowToPlay = Patter.TapIt;
        stage.Keyboard = new StageKeyboard(new() { SkipsPassingOptions = true });

        // The first cloud passes before a child who hesitates has made up its mind.
        stage.Key.ScoreWhenHesitant = 92;
        // Both rows start hidden and are handed to the controller as oppParent02 and oppParent11.
        var (usual, other) = (new SceneObject("Row", stage.Play).Hidden(), new SceneObject("Row", stage.Play).Hidden());
        // Two letters longer than the other row. The controller gets the carriers of those last
        // two separately.
        var letters = Row(stage, usual, ShortRow + 2, hasCarriers: true);
        var otherLetters = Row(stage, other, ShortRow, hasCarriers: false);
        // Relies on the nesting made in Letter: the letter sits in a cloud, and the cloud in a
        // carrier. The other row has no carriers, so there the clouds themselves go into CloudP.
        SceneObject[] carriers = [.. letters.Select(letter => letter.Parent!.Parent!)];
        SceneObject[] otherClouds = [.. otherLetters.Select(letter => letter.Parent!)];
        var game = stage.Controller(
            new Game_464_2A_ChallangeController
            {
                sparkle = [.. letters.Select(_ => Fx.Sparkle.Create())],
                clouds = [.. letters.Select(letter => letter.Parent!)],
                clouds11Opp = otherClouds,
                CloudP = [.. carriers, .. otherClouds],
                option6cloud = carriers[^2],
                option7cloud = carriers[^1],
                oppParent02 = usual,
                oppParent11 = other,
                sparkleOpp11 = Fx.StarBurst.Create(),
                poof = new Poof(size: 1.5f),
                whistleSfx = Sounds.SlideDown,
                fallYPos = new Vector2(0, -8.5f),
                letterNames = stage.Each(round => stage.Clip(Patter.Praise(round.Number) + round.Lesson.Explanation)),
            }
        );
        // A strip from x = -7.8 to -5.8 around the left edge of reach. It ignores the pointer, so
        // it does not catch taps meant for a cloud.
        new SceneObject(Game_464_2A_InteractionManager.ExitArea, stage.Play) { Position = new(-Reach, 0) }.Add(
            new BoxCollider { Size = new(2, 10), TakesPointer = false }
        );

        foreach (var round in stage.Rounds)
        {
            Offer(round, round.Number == OwnRow ? otherLetters : letters);
            round.FailedPrompt.Speech.Clear().Say(round.Lesson.Reminder);
            var bed = new Vector2(stage.InRow(round, 0.76f), -3.6f + 0.9f * (round.Index % 2));
            var flower = stage.Standing(Flowers[round.Index % Flowers.Length], bed, size: 1.1f).Hidden();
            // Number is one more than Index, so Rounds[round.Number] is the next round: the flower
            // comes up as that one begins. The last round has no successor and uses the ending.
            var rained = round == stage.Rounds[^1] ? stage.Ending.Before : stage.Rounds[round.Number].Question.Before;
            rained.Enters(flower);
        }

        // At the end all the letters that were found are back in the sky.
        var alphabet = Alphabet.Of(this.OwnDealer()).InOrder;
        // Sorted by place in the alphabet, whatever the round in which a letter was found. The
        // lower case is for the lookup.
        var found = stage
            .Each(round => round.Lesson.Right[0])
            .OrderBy(letter => alphabet.IndexOf(char.ToLowerInvariant((char)letter.Value)));
        // Even indexes come first, then odd ones, to match the two rows: with 13 rounds, the first
        // seven letters fill the upper row at 2.4 and the other six the lower row at 1.0, both in
        // order.
        foreach (var (round, letter) in stage.Rounds.OrderBy(round => round.Index % 2).Zip(found))
        {
            var place = new Vector2(stage.InRow(round, 0.86f), 2.4f - 1.4f * (round.Index % 2));
            var cloud = stage.Prop(Holders.Cloud.With(letter.Picture), place, size: 1.65f).Hidden();
            stage.Ending.Before.Enters(cloud);
        }
    }

    private static SceneObject[] Row(Stage stage, SceneObject row, int length, bool hasCarriers) =>
        [.. Enumerable.Range(0, length).Select(place => Letter(stage, row, place, hasCarriers))];

    private static SceneObject Letter(Stage stage, SceneObject row, int place, bool hasCarrier)
    {
        // Clouds wait beyond the right edge, 3 apart, at 9.6, 12.6, 15.6 and so on, and alternate
        // between two heights.
        var start = new Vector2(OffStage + Spacing * place, place % 2 == 0 ? 2.2f : 0.9f);
        var lane = new SceneObject("Lane", row) { Position = start, Scale = new Vector2(Pace) };
        var cloud = stage.Prop(Holders.Cloud, start, size: 3.1f, hasCarrier ? new SceneObject("Carrier", lane) : lane);
        // Undoes the lane's scale, 0.4 * 2.5 = 1, so that the lane shrinks distances but not the
        // picture.
        cloud.OnPlate().Scale = new Vector2(1 / Pace);
        var letter = stage.Prop(Choices.Gap, start, LetterSize, cloud);
        letter.Name = $"Letter_{place + 1:00}";
        // Starts closed to the pointer, so a letter cannot be tapped until this is switched on.
        letter.Add(new BoxCollider { Size = new(2.3f, 1.9f), TakesPointer = false });
        // Distances count from the cloud's start in lane units, and are negative because it drifts
        // left. The first cloud starts at 9.6, so it opens at (6.8 - 9.6) / 0.4 = -7, closes at
        // (-6.8 - 9.6) / 0.4 = -41 and is off the stage at -48.
        return letter.AsOption(
            new Game_464_2A_InteractionManager
            {
                distanceToAcceptAnswer = (Reach - start.X) / Pace,
                distanceToNotAcceptAnswer = (-Reach - start.X) / Pace,
                distanceAfterCanUpdate = (-OffStage - start.X) / Pace,
            }
        );
    }

    /// <summary>The right letter is never the first, so that the question is over when it comes into view.</summary>
    private static void Offer(StagedRound round, SceneObject[] letters)
    {
        var (lesson, length) = (round.Lesson, Game_464_2A_ChallangeController.RowLength(round.Number));
        // Gives a place from 1 to length - 2, so the right letter is never last either. In a row
        // of seven, round 4 gives 4 * 5 / 3 = 6, 6 % 5 = 1, and so place 2. The length must be at
        // least 3.
        var right = 1 + round.Number * 5 / 3 % (length - 2);
        foreach (var (place, letter) in letters.Take(length).Index())
        {
            // Wrong choices are reused from the start when the row has more places than there are
            // choices.
            var choice = place == right ? lesson.Right[0] : lesson.Wrong[place % lesson.Wrong.Count];
            round.Offer(letter, choice, place == right).Data.optionSprite = choice.Picture.Fitted(
                LetterSize,
                LetterSize
            );
        }
        // The right letter and the one behind it, which exists because the right one is never
        // last. The turn waits until both can be tapped.
        SceneObject[] pair = letters[right..(right + 2)];
        round.Turns.Add(
            new Turn(Move.Tap(pair[0]), Move.Tap(pair[1]))
            {
                When = () =>
                    StaticGameValues.CanClickGameOptions
                    && pair.All(letter => letter.IsActive && letter.Require<Collider>().TakesPointer),
            }
        );
    }
}
