namespace Tembra.Games.Challenge.HandIn;

internal static class HandInStaging
{
    /// <summary>
    /// Makes the green button the one option of every round, which its controller alone fades. Its children are a ring
    /// and a star for a right answer, and its parent holds it in place.
    /// </summary>
    public static SceneObject HandInButton(
        this Stage stage,
        bool isMarkedRight = true,
        InteractionManager? input = null
    )
    {
        var place = new SceneObject("Place of the button", stage.Play) { Position = new Vector2(6.6f, 0.6f) };
        var button = stage
            .Prop(Controls.GreenButton, place.Position, HandInOption.Size, place)
            .OnPlate()
            .AsOption(input ?? new HandInOption())
            .OnPlate();
        stage.Prop(Groups.Dot(Hue.Yellow), place.Position, 1.25f * HandInOption.Size, button, order: -1).Hidden();
        stage.Prop(Marks.Star(new Vector2(HandInOption.Size)), place.Position, parent: button, order: 1).Hidden();
        foreach (var round in stage.Rounds)
            round.Offer(button, round.Lesson.Right[0], isRight: true).Data.isCorrect = isMarkedRight;

        stage.NeedsOneAnswer();
        stage.NeverFadesOptions();
        return button.Hidden();
    }

    /// <summary>A section that reminds the child of the green button.</summary>
    public static Section ButtonPrompt(this StagedRound round)
    {
        var prompt = round.Section("press green", game => game.PromptFinished);
        prompt.Speech.Say(Patter.PressGreen);
        return prompt;
    }
}
