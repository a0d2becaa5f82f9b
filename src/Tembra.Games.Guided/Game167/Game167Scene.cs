/*
 * Builds a stacking game around a RockYard, which supplies the pile, the rocks and the button. The
 * sections for the time after the first rock come first, then the controller that stores their
 * starts, and then the yard is given the controller. Write scripts the speech and what happens at
 * the end of each section: in round 1 the host builds the tower, in the later ones the child does.
 */
using Tembra.Games.Sets.Towers;

namespace Tembra.Games.Guided.Game167;

/// <summary>
/// At the lagoon, the child stacks rocks taller or shorter than a visitor, and then knocks the tower down.
/// </summary>
public sealed class Game167Scene() : GuidedScene(167, Setting.Lagoon, new TallerAndShorter(level: 1))
{
    public override Sprite Icon => Pictures.Rock;
    protected override Line Story =>
        new("These rocks are just right for stacking!", "¡Estas piedras son perfectas para hacer torres!");

    protected override void Build(Stage stage)
    {
        var yard = new RockYard(
            stage,
            ofPile => new GPGame167_StoneInteraction { isPileStone = ofPile },
            new GPGame167_InteractionManager()
        );
        var hand = stage.Prop(Controls.PointingHand, yard.Pile.Position, order: 40).Hidden();
        hand.Add(new TransformAnimation { speed = RockYard.RockSpeed });
        stage.Rules.tutorialHandObject = hand;

        // Made before the controller, since each StoneData keeps the start of the section of its
        // round.
        var afterFirstRock = stage.Each(round => round.Section("first rock", game => game.PromptFinished));
        // Only the first round is counted aloud, one clip a rock, so its rock count decides how
        // many clips are made: for four rocks, "one" to "four".
        var game = stage.Controller(
            new GPGame167_ChallengeController(yard)
            {
                numberClip =
                [
                    .. Enumerable
                        .Range(1, RockYard.Needed(stage.Rounds[0]))
                        .Select(number => stage.Clip(Patter.Count(number))),
                ],
                stoneReferenceCount = stage.Each(round => new StoneData(
                    RockYard.Needed(round),
                    RockYard.IsTaller(round.Lesson),
                    afterFirstRock[round.Index].Start
                )),
            }
        );
        yard.Serve(game);
        foreach (var round in stage.Rounds)
        {
            afterFirstRock[round.Index].Speech.Say(Patter.KeepGoing + Patter.PressGreen);
            Write(round, game);
            // Round 1 gets no turns, as the host adds its rocks. In a round for a taller tower,
            // the turn of the second rock also carries a tap on the green button.
            for (var rock = 0; round.Number > 1 && rock < RockYard.Needed(round); rock++)
                round.Turns.Add(
                    new Turn(
                        yard.Adding(rock),
                        rock == 1 && RockYard.IsTaller(round.Lesson) ? Move.Tap(yard.Button) : null
                    )
                );
            yard.HandsInAndTopples(round, game);
        }
    }

    private static readonly Line PressGreenNow = new("Now press the green button.", "Ahora toca el botón verde.");

    private static void Write(StagedRound round, GPGame167_ChallengeController game)
    {
        var waiting = round.Section("nothing built yet, or all built by the host");
        // The controller jumps to this time in two cases: to prompt a child who has placed no rock
        // yet, and after the last rock that the host has counted.
        round.Data.challangeData.challangeAutoCompleteTime = waiting.Start;
        if (round.Number == 1)
        {
            round.Question.Speech.Say(Patter.WatchMe);
            round.Prompt.Speech.Clear().Say(PressGreenNow);
            // Starts a loop in the controller: each rock that lands is counted and calls for the
            // next, until enough are placed and the waiting section is played.
            round.Question.End = game.EnableRockInteractionInTutorial;
            waiting.Speech.Wait(1).Say(PressGreenNow);
            waiting.End = game.QuestionFinished;
            return;
        }
        // Only round 2 explains stacking along with the question; in later rounds this is heard
        // only if the child does not begin.
        round.Question.Speech.Say(round.Number == 2 ? RockYard.Stack : Line.Empty);
        waiting.Speech.Say(round.Lesson.Question + RockYard.Stack);
        // Both sections end by pausing and opening the pile, so the child can begin after the
        // reminder just as after the question.
        round.Question.End = waiting.End = game.EnableRockInteraction;
    }
}
