namespace Tembra.Games.Guided.Game093;

/// <summary>An animal that may also be let go above or below a card, if that is nearer than where it has come from.</summary>
public sealed class SortedAnimal : InteractionManager
{
    protected override void Drop(SceneObject? zone) => base.Drop(zone ?? CardInLine);

    private SceneObject? CardInLine =>
        Option!
            .targetObjData
            // What was pulled there while the host still asked comes by itself, and is no mistake yet.
            .Where(target => target.isCorrectTarget || Pointer.WentUp)
            .Select(target => target.targetObject!)
            .FirstOrDefault(card =>
                AcrossTo(card.Position) < card.Picture().Bounds.Width / 2
                && AcrossTo(card.Position) < AcrossTo(effectManagerInstance.initialObjPos)
            );

    private float AcrossTo(Vector2 place) => Math.Abs(Owner.Position.X - place.X);
}
