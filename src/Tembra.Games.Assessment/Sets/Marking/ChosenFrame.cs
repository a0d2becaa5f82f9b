namespace Tembra.Games.Assessment.Sets.Marking;

public static class ChosenFrame
{
    /// <summary>Gives an option of the scene's own the hidden frame that says "this one was chosen".</summary>
    public static SceneObject Framed(this SceneObject option, Stage stage)
    {
        var area = option.Picture().Bounds;
        stage
            .Prop(Marks.Chosen(area.Size), area.Center, parent: option, order: 3)
            .Named(nameof(OptionPart.Mark))
            .Hidden();
        return option;
    }
}
