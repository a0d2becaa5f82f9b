/*
 * Sets up one round in which five tools are dragged from the floor onto their outlines on a board.
 * Build makes the outlines first, then gives each tool a halo, a pulse, two timeline sections and
 * its own outline as the right target. The "hung" section serves a right drop and "wrong place" a
 * wrong one, and both call back into Game112_OverrideScript. That controller also keeps the set of
 * misplaced tools, from which the director works out the score.
 */
using static Tembra.Art.Props.ToolArt;
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game112;

/// <summary>In the tree house, the child hangs five tools on their outlines, and hears what each is called.</summary>
public sealed class Game112Scene() : ChallengeScene(112, Setting.TreeHouse, new PictureWords(level: 1, Tools))
{
    private const float ToolSize = 1.65f;
    private const float HungSize = 0.92f;
    /// <summary>
    /// An index into this array is the peg that Build uses for outline, floor slot and lesson
    /// choice alike. The length has to equal Game112_OverrideScript.Placements, since the round
    /// closes after that many successful drops.
    /// </summary>
    private static readonly Thing[] Tools = [Hammer, Saw, Paintbrush, Wrench, Shovel];
    /// <summary>
    /// The floor slot of each tool, by peg: the hammer, peg 0, lies in slot 3. No entry equals its
    /// own index, so each tool has another place in the row than on the board.
    /// </summary>
    private static readonly int[] FloorOrder = [3, 0, 4, 2, 1];
    private static readonly Vector2 Middle = new(0, 1.3f);

    public override Sprite Icon => Toolbox;

    protected override Line Story => new("It is time to tidy up our tools!", "¡Es hora de ordenar las herramientas!");

    protected override int RoundCount => 1;

    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Question = new("Hang each tool on its own shape.", "Cuelga cada herramienta sobre su forma."),
            Hint = new("Look at the edges of each shape.", "Mira los bordes de cada forma."),
            Explanation = new("All the tools are in their places.", "Todas las herramientas están en su lugar."),
            Right = Choices.Of(Tools),
        };

    protected override void Build(Stage stage)
    {
        stage.Director = new Game112_GameControllerOverrideScript { gameData = stage.Rules };
        var game = stage.Controller(new Game112_OverrideScript());
        (stage.Rules.gameType, stage.Rules.isPromptAfterWrongAnswer) = (GameCategory.DragDrop, true);
        stage.EndsWith(Kept.LastRound);
        stage.Prop(ShadowBoard, Middle, order: -6);

        var round = stage.Rounds[0];
        var floor = Layout.Row(y: -3).Places(Tools.Length, 0);
        SceneObject[] outlines =
        [
            .. Tools.Select(
                (tool, peg) =>
                    stage.DropZone(
                        Middle + new Vector2(PegStep * (peg - 2), -0.15f),
                        tool.Sprite.Silhouette(Palette.Brown),
                        ToolSize * HungSize
                    )
            ),
        ];
        foreach (var (peg, tool) in Tools.Index())
        {
            var thing = stage.Prop(tool, floor[FloorOrder[peg]], ToolSize, round.Group).AsOption();
            stage.Prop(Lights.Halo(80), thing.Position, parent: thing, order: -1).AsHighlight();
            thing.Add(new OptionPulsating());

            var (hung, astray) = (
                round.Section("hung", _ => game.PartFinished),
                round.Section("wrong place", _ => game.IncorrectAnswerFinished)
            );
            // The next tool need not wait until this one has been named.
            hung.Speech.Signal(game.AcceptOptionInput)
                .Sound(Sounds.Knock)
                .Play(thing, Motions.Wobble)
                .Say(ThatIs(tool))
                .GoTo(round.Correct, when: () => game.HasAllCorrectAnswers);
            astray.Speech.Say(Says($"{tool.English.The} does not fit there.", $"{tool.Spanish.The} no va ahí."));
            // Carries the resting position and scale, which FillTarget copies to the tool. A scale
            // of 0.92 on a tool of size 1.65 gives 1.518, the size at which its outline was made.
            var place = new SceneObject("Place", round.Group)
            {
                Position = outlines[peg].Position,
                Scale = new Vector2(HungSize),
            };
            var option = round.Offer(thing, round.Lesson.Right[peg], isRight: true);
            option.DropsOn(outlines, outlines[peg], place, astray);
            (option.Data.shouldStayVisible, option.Data.interactionTimeOnTimeline, option.Data.OptionPickUpAdioClip) = (
                true,
                hung.Start,
                stage.Clip(Named(tool))
            );
            // The second move is the mistake: it goes two outlines further and wraps round, so peg
            // 4 is taken to outline 1. With five outlines this is never the tool's own.
            round.Turns.Add(
                new Turn(Move.Drag(thing, outlines[peg]), Move.Drag(thing, outlines[(peg + 2) % outlines.Length]))
            );
        }
        // One misplaced tool costs 20 of the 100 marks, and missing again with the same tool costs
        // nothing more.
        stage.Key.ScoreWithMistakes = 80;
    }
}
