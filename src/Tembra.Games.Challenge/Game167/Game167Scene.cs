/*
 * Build joins a rock yard, its controller and the script of each round. The first round is a
 * lesson wired by Teach, with a section of its own for the first rock. The later rounds open the
 * pile with the question and list the turns that solve them, before the tower is handed in and
 * topples. The controller takes its rules and jump times from what is filled in here.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Towers;

namespace Tembra.Games.Challenge.Game167;

/// <summary>
/// At the lagoon, the child stacks rocks taller or shorter than a visitor, and a crab watches them tumble.
/// </summary>
public sealed class Game167Scene() : ChallengeScene(167, Setting.Lagoon, new TallerAndShorter(level: 2))
{
    private static readonly Line OneRock = new("Drag a rock onto the red mat.", "Arrastra una piedra al tapete rojo.");
    private static readonly Sprite Lamp = Drawn.Sprite(
        "yellow lamp",
        s =>
        {
            s.LitLamp(38, Paints.Lemon);
            s.Line("M0-20V4M0 19V20", Ink.Dusk, 9);
        }
    );

    public override Sprite Icon => Pictures.Rock;
    protected override Line Story =>
        new("These rocks are just right for stacking!", "¡Estas piedras son perfectas para hacer torres!");
    protected override int RoundCount => 6;

    /// <summary>The first tower has one rock only, so the flamingo's two rounds change places.</summary>
    protected override bool Suits(Round round, int challenge) =>
        challenge is not (1 or 6)
        || (round.Quantities[0].Thing == Pictures.Flamingo && RockYard.IsTaller(round) == (challenge == 6));

    /// <summary>One rock is no tower yet.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge == 1
            ? round with
            {
                Explanation = new("The rock is shorter than the flamingo.", "La piedra es más baja que el flamenco."),
            }
            : round;

    protected override void Build(Stage stage)
    {
        stage.Rules.isFirstOppTutorial = true;
        var yard = new RockYard(
            stage,
            ofPile => new Game167_StoneInteraction { isPileStone = ofPile },
            new Game167_InteractionManager()
        );
        // The rules must be in round order, since the controller looks them up with ChallengeId -
        // 1. It shows the lamp on a wrong answer and hides it once the mistake is explained.
        var game = stage.Controller(
            new Game167_ChallengeController(yard)
            {
                stoneReferenceCount = stage.Each(round => new StoneCount(
                    RockYard.Needed(round),
                    RockYard.IsTaller(round.Lesson)
                )),
                yellowIncorrectLightPopUp = stage.Prop(Lamp, yard.Button.Position + Vector2.UnitY * 1.6f).Hidden(),
            }
        );
        yard.Serve(game);
        stage.Intro.Before.Signal(game.SetSortingLayer);
        Teach(stage.Rounds[0], game, yard);

        var crab = stage
            .Standing(Pictures.Crab, new Vector2(-4.4f, RockYard.Ground - 0.55f), size: 0.9f, order: 9)
            .Animated(Motions.Drift(0.15f, 2));
        foreach (var round in stage.Rounds.Skip(1))
        {
            // The signal comes before the line, so the pile is open while the host is still
            // speaking.
            round
                .Question.Speech.Signal(game.EnableRockInteraction)
                .Say(round.Number == 2 ? RockYard.Stack : Line.Empty);
            var (needed, isTaller) = (RockYard.Needed(round), RockYard.IsTaller(round.Lesson));
            // At rock 1 the tower holds a single rock. The controller offers the button from the
            // first rock on, so this is the earliest moment for the sample mistake of pressing it
            // too soon.
            for (var rock = 0; rock < needed; rock++)
                round.Turns.Add(new Turn(yard.Adding(rock), rock == 1 && isTaller ? Move.Tap(yard.Button) : null));
            yard.HandsInAndTopples(round, game);
            round.Special.After.Move(crab, crab.Position, 0.5, hop: 0.8f).Sound(Sounds.Giggle).Wait(0.6);
        }

        stage.Ending.Before.Move(crab, new Vector2(0, RockYard.Ground - 0.7f), seconds: 0.8, hop: 0.8f);

        // Only a tower that is to be taller can be handed in too early.
        stage.Key.ScoreWithMistakes =
            100 * stage.Rounds.Skip(1).Count(round => !RockYard.IsTaller(round.Lesson)) / (RoundCount - 1);
    }

    private static void Teach(StagedRound round, Game167_ChallengeController game, RockYard yard)
    {
        var firstRock = round.Section("first rock", _ => game.QuestionFinished);
        firstRock.Speech.Say(
            new Line("You can drag a rock back to the pile, too.", "También puedes devolver una piedra al montón.")
                + Patter.PressGreen
        );
        // OnRockAdded jumps to this time when the lesson's first rock goes on, so it has to be the
        // start of that section.
        round.Data.challangeData.challangeAutoCompleteTime = firstRock.Start;
        // The controller plays the special section after the rock is taken off, so both sections
        // give the same instruction and end by opening the pile, showing the hand and pausing.
        Steps.Together([round.Question.Speech, round.Special.Speech]).Say(OneRock);
        round.Question.End = round.Special.End = game.EnableRockInteractionInTutorial;
        // Rock on, back to the pile, on again, then the button. The drag back sets hasTakenRock,
        // so the second rock put on leads to the prompt and not to the first rock section again.
        round.Turns.AddRange([
            new(yard.Adding(0)),
            new(Move.Drag(yard.Handle, yard.PileStones[0].Position)),
            new(yard.Adding(0)),
            new(Move.Tap(yard.Button)),
        ]);
    }
}
