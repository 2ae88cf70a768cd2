namespace Brevane.Tarnwick.Data.Models;

public interface IPropsModel : IEntityDbModel;

/// <summary>A piece of furniture. All are alike.</summary>
public sealed record PropsModel : IPropsModel;
