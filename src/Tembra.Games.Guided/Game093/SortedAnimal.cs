namespace Tembra.Games.Guided.Game093;

/// <summary>An animal may also be let go above or below its card, if that is nearer than where it has come from.</summary>
public sealed class SortedAnimal : InteractionManager
{
    protected override void Drop(SceneObject? zone) => base.Drop(zone ?? CardInLine);

    private SceneObject? CardInLine =>
        Option!
            .targetObjData.Where(target => target.isCorrectTarget)
            .Select(target => target.targetObject!)
            .FirstOrDefault(card =>
                AcrossTo(card.Position) < card.Picture().Bounds.Width / 2
                && AcrossTo(card.Position) < AcrossTo(effectManagerInstance.initialObjPos)
            );

    private float AcrossTo(Vector2 place) => Math.Abs(Owner.Position.X - place.X);
}
