/*
 * Builds a subtraction game in which the sky starts full and the child drags stars into the pouch.
 * In each round the first quantity of the lesson is the number of stars hung up, and the second is
 * the number to take away. Build makes the star field, then the controller that counts the stars,
 * then the farewell cards, and last the speech, drags and sign of each round. The prompts read the
 * controller's live count, while the sign and the farewell cards share WrittenSum, so they show
 * the same text.
 */
using Tembra.Games.Challenge.Sets.Constellations;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game212;

/// <summary>At night, the child takes sleepy stars out of the sky, and those that are left make a picture.</summary>
public sealed class Game212Scene() : ChallengeScene(212, Setting.NightSky, new TakingAway(level: 3, Pictures.Star))
{
    private static readonly Line TakeIt = new(
        "Drag it from the sky into the pouch.",
        "Arrástrala del cielo a la bolsa."
    );
    private static readonly Line TakeThem = new(
        "Drag them from the sky into the pouch.",
        "Arrástralas del cielo a la bolsa."
    );

    private static readonly Line OnlyOne = new("Take away only one star.", "Quita solo una estrella.");

    private static readonly Holder Card = Cards.Blank(Hue.Purple, 400, 150);

    public override Sprite Icon => Pictures.Moon;

    protected override Line Story =>
        new("Some of these stars are ready for bed!", "¡Algunas de estas estrellas ya se quieren dormir!");

    /// <summary>One star alone makes no constellation.</summary>
    protected override bool Suits(Round round, int challenge) => (int)round.Right[0].Value > 1;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.OwnSubjects();
        stage.HowToPlay = Patter.PressGreen;
        var field = new StarField(
            stage,
            () => new Game_212_InteractionManager(),
            round => round.Lesson.Quantities[0].Count,
            [Pictures.Bell, Pictures.Kite, Pictures.Teapot, Pictures.Crown, Pictures.Umbrella],
            isPouchFull: false
        );
        // The stars sleep in it, so it stays to the end.
        field.pouchObj.Reparent(new SceneObject("Bed of the stars"));
        var game = stage.Controller(
            new Game_212_ChallengeController
            {
                stars = field,
                starObjList = [.. field.Stars.Select(stars => new OppStarHolder(stars))],
                upperDragDropLimit = field.Limit,
                noOfStarsToDragEachOpp = stage.Each(round => round.Lesson.Quantities[1].Count),
            }
        );
        field.checkMark.Tapped = game.OnCheckButtonClick;
        // All sums lie beside the pouch in the end, in the same places as their pictures in the sky.
        var sums = stage.Each(WrittenSum);
        // Sums of rounds with an even index form one row at level -3.8, the others a second one at
        // -2.6.
        foreach (var row in sums.Index().GroupBy(sum => sum.Index % 2, sum => sum.Item))
            stage.Reunites(
                row.Select(sum => Card.With(Lettering.Of(sum, among: sums))),
                level: -3.8f + 1.2f * row.Key,
                step: 2.45f,
                size: 2.3f,
                middle: -1.45f
            );
        foreach (var round in stage.Rounds)
        {
            var (all, taken) = (round.Lesson.Quantities[0].Count, round.Lesson.Quantities[1].Count);
            var howMany = Says(
                $"Take away {Counted(taken, Pictures.Star).English}.",
                $"Quita {Counted(taken, Pictures.Star).Spanish}."
            );
            // The wording follows the number in both languages: for 1 it is "Drag it" and
            // "Arrástrala", for more "Drag them" and "Arrástralas".
            var takeAway = howMany + (taken == 1 ? TakeIt : TakeThem);
            // Else a child who has done so would take away as many again.
            var noMore = taken == 1 ? OnlyOne : howMany + CountOut.StopAt(taken);
            // The steps are cleared first, so that the child hears this task in place of whatever
            // they said before, not after it.
            Steps
                .Together([round.Question.Speech, round.Prompt.Speech])
                .Clear()
                .Say(ThereAre(all, Pictures.Star) + takeAway);
            // The other prompt takes over as soon as one star is gone, not when all are. With 8
            // stars of which 3 must go, it is heard from 7 stars down.
            round.PromptsInstead(noMore, when: () => game.activeStarCountInTheSky < all);
            field.WrongAnswers[round.Index].Speech.Say(Patter.TryAgain + takeAway);
            // A full sky gives up its first places first, so the stars that are left are the later
            // ones. With 8 stars and 3 taken, those at 3 to 7 make the picture.
            field.Reveals(round, field.Stars[round.Index][taken..]);
            field.Takes(round, Move.Drag(field.Sky, field.pouchObj), taken);

            // Shows the open task, such as "8 − 3", while the child works. The result is added
            // only once the round is solved, or the sign would tell the answer.
            var sign = stage.Prop(Card.With($"{all} − {taken}"), new Vector2(-1.6f, -2.6f), size: 5, round.Group);
            // Fitted to 5 by 5, the same size as the sign was made with, so the card does not
            // change its scale when the longer text replaces the shorter.
            round.Solved.Before.Signal(
                () => sign.Picture().Sprite = Card.With(WrittenSum(round)).Fitted(5, 5),
                "finish the sum"
            );
        }
    }

    /// <summary>
    /// For 8 stars and 3 taken this gives "8 − 3 = 5". The first quantity is the whole, the second
    /// the part that goes, so their order matters.
    /// </summary>
    private static string WrittenSum(StagedRound round)
    {
        var (all, taken) = (round.Lesson.Quantities[0].Count, round.Lesson.Quantities[1].Count);
        return $"{all} − {taken} = {all - taken}";
    }
}
