namespace Tembra.Games.Guided.Framed;

/// <summary>The signals that the framed games' timelines share.</summary>
internal static class FrameStaging
{
    private const double ClearingTime = 0.4;
    private const double RevealInterval = 0.35;
    private const float BigScale = 1.2f;

    /// <summary>For what a question is about, leaving the ground behind the options free.</summary>
    public static readonly Bounds HighUp = new(new(-4.4f, 1.5f), new(4.4f, 4.1f));

    /// <summary>The round in which the answer is rocked as a hint.</summary>
    public static StagedRound Hinted(this Stage stage) => stage.Rounds[FramedTapController.HintedChallenge - 1];

    /// <summary>Mistakes cost nothing, the timeline reveals the options, and every prompt wiggles them in turn.</summary>
    public static void LeadsByHand(this Stage stage, HandLedFrameController game)
    {
        stage.Effects.shouldOptionsFadeInOnStart = false;
        foreach (var round in stage.Rounds)
            round.Data.guidedPracticeData.incorrectAnswerHasPenlty = false;
        stage.PointOutOptions(game.WiggleOptions);
        stage.Every(round => round.Prompt.After).Signal(game.StopWiggleOptions);
        if (game is RevealingController fading)
            stage.Every(round => round.Correct.After).Signal(fading.FadeOutEveryOptionAfterOpp).Wait(ClearingTime);
    }

    /// <summary>Sets the hinted round's answer rocking after its question, and again after each prompt.</summary>
    public static void RocksHint(this Stage stage, Action<SceneObject> rock)
    {
        var round = stage.Hinted();
        foreach (var section in (Section[])[round.Question, round.Prompt])
            section.After.Signal(() => rock(round.Right.Object), "rock the answer");
    }

    /// <summary>The same, for a signal that knows which option to rock.</summary>
    public static void RocksHint(this Stage stage, Action rock) => stage.RocksHint(_ => rock());

    /// <summary>For a controller that rocks the hint by itself, which a prompt's wiggles would cut short.</summary>
    public static void LeavesHintRocking(this Stage stage) => stage.Hinted().Prompt.After.Clear();

    /// <summary>Makes the last round's options big ones, which have a reveal of their own.</summary>
    public static void EndsOnBigOptions(this Stage stage, Action reveal)
    {
        var round = stage.Rounds[^1];
        round.Question.Before.Signal(reveal, reveal.Method.Name).Sound(Sounds.SlideUp);
        foreach (var option in round.Options)
        {
            option.Data.optionId = RevealingController.BigOption;
            var feetKept = option.Home + Vector2.UnitY * option.Look!.Whole.Size.Y * (BigScale - 1) / 2;
            var holder = option.Object.Parent!;
            round.Prepare(() => (holder.LocalPosition, holder.Scale) = (feetKept, new Vector2(BigScale)));
        }
    }

    /// <summary>The empty backgrounds come first, and then their pictures one by one.</summary>
    public static void RevealsOneByOne(this Stage stage, ObjectGivenController game)
    {
        stage.RevealOptions = ShowBackgrounds;
        foreach (var round in stage.Rounds)
        foreach (var option in round.Options)
            round
                .Question.Before.Wait(RevealInterval)
                .Signal(() => game.FadeInObjectGiven(option.Object), $"reveal {option.Object.Name}")
                .Sound(Sounds.Pop);

        void ShowBackgrounds()
        {
            foreach (var option in game.Options)
                game.FadeInObjectGiven(option.interactionObject.Children[0]);
        }
    }
}
