namespace Brevane.Tarnwick.Data.Models;

/// <summary>A row of content from which an entity is built.</summary>
public interface IEntityDbModel;
