namespace Tembra.Games.Sets.Solids;

public static class Faces
{
    /// <summary>Lights the flat faces of a round's solid as soon as their number is known.</summary>
    public static void LightsFaces(this Stage stage, StagedRound round, SpriteRenderer solid)
    {
        var faces = stage.AnswerOver(solid, FacesOfSolids.SolidOf(round.Lesson).LitFaces);
        round.FillsGap(() => faces.Active = true);
    }
}
