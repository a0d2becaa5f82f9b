/*
 * Sets out a graph-reading game with one picture graph and two answer crates in each round, and a
 * tractor that travels across the field. The cards fade in before each question, so revealing the
 * options is used to pulse the graph instead. The third round gets an additional section on what
 * graphs do, which clears the answer itself once it has been spoken.
 */
using Tembra.Games.Sets.Graphs;

namespace Tembra.Games.Guided.Game381;

/// <summary>
/// In the field, the child reads the farmer's picture graphs, and a tractor ploughs a little further each time.
/// </summary>
public sealed class Game381Scene() : GuidedScene(381, Setting.Field, new PictureGraphs(level: 2))
{
    private static readonly Line WhatGraphsDo = new(
        "A graph helps us see which has more.",
        "Una gráfica nos ayuda a ver de qué hay más."
    );

    public override Sprite Icon => Pictures.Tractor;
    protected override Line Story =>
        new("The farmer has counted everything!", "¡El granjero ya contó todas sus cosas!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var graphs = stage.Subjects(new() { Area = new(new(-4, 0.1f), new(4, 3.5f)), OnLine = true });
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Crate,
                Size = new(2.3f),
                Layout = Layout.Ground(y: -3.85f),
                FreshEachRound = true,
                RightAt = round => round == 1 ? 0 : null,
            }
        );
        stage.Reunites(round => round.Answer, level: -3.85f, step: 1.75f, size: 1.6f);
        var (shown, closing) = (stage.Rounds[0], stage.Rounds[2]);
        // Needs the options to be set out already, as it takes the first card of round 1, which
        // wiggles after that question.
        var game = stage.Controller(new GP_Game_381_ChallangeController { leftOption = shown.Options[0].Object });
        // The second flag also makes the controller's PlaySpecialAnimation fade out all options.
        stage.Rules.isSpecialAnimAfterChallenge = stage.Rules.isSpecialAnimSameAsSkip = true;
        stage.Ending.Before.Signal(game.ClearAnswer);
        // Looks up the graph only when called, so it pulses that of the current challenge.
        stage.RevealOptions = () => graphs[game.ChallengeId - 1][0].Owner.Play(Motions.Pulse);
        ShownGroup.MayAnswer(stage, graphs.Select(shown => shown[0]));
        stage.Travels(
            stage.Standing(Pictures.Tractor, new Vector2(4.4f, -1.4f), size: 1.8f),
            new Vector2(-4.2f, -1.4f),
            Sounds.Engine
        );
        // The wait equals the controller's CardFadeTime, so the question starts with the cards
        // fully visible; change both together.
        stage.Every(round => round.Question.Before).Signal(game.FadeInAnswerCards).Wait(0.2);
        shown.Question.After.Signal(game.LeftOptionWiggle);

        // A round that is given up has its own answer to explain.
        var lesson = closing.Section("what graphs do", flow => flow.SkipAnimFinished);
        lesson.Speech.Say(WhatGraphsDo);
        lesson.After.Signal(game.ClearAnswer).Wait(ChallengeController.AnswerOutTime);
        // Skipping the closing round leads to the start of this section, so its lesson is heard
        // then too.
        closing.Data.challangeData.challangeSkiptTime = lesson.Start;
    }
}
