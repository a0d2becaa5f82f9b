/*
 * Stages a sum of animal groups: number tiles to drag, animals to count, and the script that joins
 * them to the answer boxes. NumberTile and Animal make single objects, and WritesSum works on the
 * finished tiles and boxes. It lists the group counts followed by their total, and a position in
 * that list is also the position of the box, of its number renderer and of its turn. Tiles are
 * looked up by number minus one, so they must be passed in order from one.
 */
using Tembra.Games.Sets.NumberSentences;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Sets.AnimalSums;

/// <summary>Puts the tiles and the animals of a sum on the stage.</summary>
public static class AnimalSumStaging
{
    private const float Side = Scenery.SmallestTarget;
    private const float Faint = 0.5f;
    private const float Fainter = 0.3f;

    /// <summary>A tile, and beside it the likeness that keeps its place while it is held.</summary>
    public static SceneObject NumberTile(this Stage stage, int number, Vector2 place, SumTile input)
    {
        // Each tile gets a parent of its own, because SumTile finds the likeness by name among the
        // parts of its parent. Under a shared parent that name would no longer point to one
        // likeness.
        var holder = new SceneObject($"Place of {number}", stage.Play) { Position = place };
        var look = Cards.Blank(Hue.Orange, 140).With(Lettering.Of($"{number}", among: ["10"]));
        var tile = stage.Prop(look, place, Side, holder).Unseen().AsOption(input);
        stage.Prop(look, place, Side, holder).Named(SumTile.Likeness).Hidden().Opacity = Faint;
        return tile;
    }

    /// <summary>An animal to count.</summary>
    public static SceneObject Animal(
        this Stage stage,
        StagedRound round,
        Sprite picture,
        Vector2 place,
        CountingAid input
    )
    {
        var animal = new SceneObject(picture.Name, round.Group) { Position = place };
        stage.Prop(picture, place, size: 1, animal).AsFigure();
        // The touch area belongs to the parent and has a fixed size, so it does not depend on the
        // outline of the picture.
        animal.Add(new BoxCollider { Size = new(Side) });
        return animal.Add(input).Owner;
    }

    /// <summary>Offers the tiles, from one on, for the boxes of a round's sum, and writes its script.</summary>
    public static void WritesSum(
        this StagedRound round,
        AnimalSumController game,
        SceneObject[] tiles,
        SceneObject[] boxes
    )
    {
        int[] counts = [.. round.Lesson.Quantities.Select(group => group.Count)];
        // Groups of 2 and 3 give [2, 3, 5]: one box for each group, then the box of the total.
        int[] sum = [.. counts, counts.Sum()];
        var numbers = game.AnswerBoxNumberSpriteRenderer;
        foreach (var (index, tile) in tiles.Index())
        {
            var option = round.Offer(tile, Choices.Numeral(index + 1), isRight: true);
            // Replaces the flag for the tile as a whole: with [2, 3, 5] the tiles 2, 3 and 5 are
            // correct and 1 and 4 are not. Which box a tile fits is decided separately, in the
            // targets below.
            option.Data.isCorrect = sum.Contains(index + 1);
            option.Record.targetObjData =
            [
                .. boxes.Select(
                    (box, place) =>
                        new TargetObjData
                        {
                            targetObject = box,
                            isCorrectTarget = sum[place] == index + 1,
                            spriteObject = numbers[place].Owner,
                        }
                ),
            ];
        }
        foreach (var (place, number) in sum.Index())
        {
            // The second move drags the next higher number, and the remainder wraps the last tile
            // round to the first: of ten tiles, 10 is paired with 1. A number must lie between 1
            // and the count of tiles, or the lookup fails.
            round.Turns.Add(
                new Turn(
                    Move.Drag(tiles[number - 1], boxes[place]),
                    Move.Drag(tiles[number % tiles.Length], boxes[place])
                )
            );
            round.Prompt.After.Signal(() => game.WiggleObject(boxes[place]), "point out a box").Wait(0.4);
            // The alpha has to be set along with the sprite, since the question has faded the
            // numbers of the counts.
            round.Skip.Before.Signal(
                () => (numbers[place].Sprite, numbers[place].Alpha) = (tiles[number - 1].Picture().Sprite, 1),
                "fill a box"
            );
        }

        // The range leaves out the last renderer, so the box of the total gives nothing away.
        round.Question.Before.Signal(
            () => game.FadeEach(numbers[..counts.Length], Fainter),
            "show what each box counts"
        );
        round
            .FailedPrompt.Speech.Clear()
            .Say(new Line("Tap each animal as you count it.", "Toca cada animal mientras lo cuentas."));
        // With two groups, 0 and 1 give an empty line and 2 gives the line about the last box.
        round.StillToDo = next => next < counts.Length ? Line.Empty : NumberSentence.LastBox;
        var keepGoing = round.Section("mistake after a good start", _ => game.PromptFinished);
        keepGoing.Speech.Say(round.Lesson.Reminder);
        // Who has counted well and only mixed up the boxes is not told to count.
        Line[] asked = [.. round.Lesson.Quantities.Select(group => HowManyThere(group.Thing)), NumberSentence.LastBox];
        // Pairs by position, so the lines must stand in the order of the boxes: one for each
        // group, then the total.
        foreach (var (box, line) in boxes.Zip(asked))
        {
            var mixedUp = round.Section("number for another box", _ => game.PromptFinished);
            mixedUp.Speech.Say(line);
            // Either reminder can be playing when the boxes were mixed up, so both get the jump.
            // The condition is a lambda because MixedUpBox is known only during play.
            foreach (var correction in (Section[])[round.FailedPrompt, keepGoing])
                correction.Before.GoTo(mixedUp, when: () => game.MixedUpBox == box);
        }
        var times = round.Data.challangeData;
        (times.challangeAutoCompleteTime, times.challengeSpecialAnimTime) = (keepGoing.Start, round.Correct.Start);
    }
}
